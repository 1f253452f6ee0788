/*
 * Runs timers, clocks, the object pool and the log live, each page being a canvas with one private
 * component that does the work. The component builds its view in OnWake and cleans up in
 * OnDestroyed, which matters here because timers, clocks, pooled sparks and the log window live
 * outside the page's own canvas. TimerShow flips the game's time scale on real time, PoolShow
 * spawns and searches in each frame, and LogShow writes on a repeating timer.
 */
namespace Torvane;

/// <summary>The gallery's pages on timers and clocks, the shared pool, and the log.</summary>
static class FoundationPages
{
    /// <summary>
    /// The sparks have this layer to themselves within this page, and the cone's search masks with
    /// 1 &lt;&lt; 31, so it leaves other layers out. It is the highest bit an int mask has.
    /// </summary>
    const int SparkLayer = 31;

    [GalleryPage("Foundation/Timers and clocks")]
    static SceneObject Timers() => new Canvas("Timers") { new PageBackground(), new TimerShow() }.Host;

    [GalleryPage("Foundation/Shared pool")]
    static SceneObject Pool() => new Canvas("Pool") { new PageBackground(), new PoolShow() }.Host;

    [GalleryPage("Foundation/Log")]
    static SceneObject Log() => new Canvas("Log") { new PageBackground(), new LogShow() }.Host;

    /// <summary>
    /// PoolShow loads and looks up the pool by this path and spawns by its last part, so a new name
    /// must be changed there too. WKAutoDespawn ends a spark's use after 2.4 seconds.
    /// </summary>
    [Template("Pools/GallerySpark")]
    static SceneObject Spark() => new("Spark", SparkLayer)
    {
        new SpriteRenderer("engine/spark") { Order = 1 },
        new CircleCollider(0.1f),
        new Body(),
        new WKAutoDespawn { lifeTime = 2.4f },
    };

    /// <summary>Lights flash on timers while the game stops and goes on; below them the clocks of the screens.</summary>
    sealed class TimerShow : Component
    {
        const int Lights = 8;

        Label state, trusted;

        protected override void OnWake()
        {
            var canvas = Get<Canvas>();
            canvas.Add(new Label("", 32, width: 600, height: 50).At(0, 470).Out(out state));
            AddRow("Game time", 380, false);
            AddRow("Real time", 230, true);
            // Needs the state label made above, as it writes to it at once; it then keeps itself
            // going.
            Toggle();

            Clock("Until the day ends").StartCountDown(TimeFromToGoogle.UtcNow.Date.AddDays(1), Show(40), null);
            Clock("A span of game time").StartCountdown(0, 1, 30, Show(-70), null);
            CountUpClock.CreateClockInstance(false).StartCountUp(Show(-180));
            Name("Until the day ends", 40);
            Name("A minute and a half of game time", -70);
            Name("Since this page was opened", -180);
            Name("The trusted time", -290);
            canvas.Add(new Label("", 34, Ink.Gold, 320, 50, Align.Right).At(150, -290).Out(out trusted));

            static CountDownClock Clock(string name) => CountDownClock.CreateClockInstance(false).Named(name);

            void Name(string text, float y) => canvas.Add(new Label(text, 26, Ink.Dim, 380, 50, Align.Left).At(-110, y));

            // Makes the label now and gives back the action that writes to it, so each clock holds
            // on to its own text.
            Action<string> Show(float y)
            {
                canvas.Add(new Label("00:00:00", 44, Ink.Ice, 220, 60, Align.Right).At(200, y).Out(out Label text));
                return value => text.Text = value;
            }
        }

        protected override void OnFrame() => trusted.Text = $"{TimeFromToGoogle.Now:d MMM HH:mm:ss}, {TimeFromToGoogle.timeType}";

        /// <summary>
        /// The timers and clocks aren't held by this component, so they are ended through their
        /// manager and by a search of the scenes. Otherwise their callbacks could go on writing to
        /// labels of a closed page.
        /// </summary>
        protected override void OnDestroyed()
        {
            TimerManager.inst.RecallAllSData();
            foreach (var clock in Scenes.FindAll<ScreenClock>())
                clock.Host.Destroy();
        }

        void Toggle()
        {
            // Swaps 0 and 1, which relies on the scale being one of the two.
            Time.Scale = 1 - Time.Scale;
            state.Text = Time.Scale == 0 ? "The game stands still" : "The game runs";
            // Waits in real time: at scale 0 a timer on game time would make no progress, and the
            // game would never go on again.
            TimerManager.inst.WaitForTime(2, Toggle, isUncaleTime: true);
        }

        void AddRow(string name, float y, bool isUnscaled)
        {
            var lights = new List<Image>();
            for (var i = 0; i < Lights; i++)
            {
                // Centres the row: with 8 lights the middle index is 3.5, so x runs from -259 to
                // 259 in steps of 74.
                Get<Canvas>().Add(new Image("ui/round", 52, 52, Ink.Faint).At((i - (Lights - 1) / 2f) * 74, y - 60).Out(out Image light));
                lights.Add(light);
            }
            Get<Canvas>().Add(new Label(name, 26, Ink.Dim, 300, 40).At(0, y));
            var next = 0;
            // Lights one lamp every 0.2 seconds, so a round of eight takes 1.6 seconds. The
            // counter lives in the closure, so each row keeps its own place.
            TimerManager.inst.TriggerLoopAction(() =>
            {
                var light = lights[next++ % Lights];
                light.Tint = isUnscaled ? Ink.Green : Ink.Cyan;
                // The fade runs on the same clock as the row's timer. On game time both halt
                // together, leaving half-faded lamps standing, while the real time row goes on. At
                // 0.8 seconds a fade spans four steps, which gives the lamps a tail.
                light.ColorTo(Ink.Faint, 0.8f).Unscaled(isUnscaled);
            }, 0.2f, int.MaxValue, isUnscaled);
        }
    }

    /// <summary>Hundreds of sparks leave the pool and come back; a turning cone lights up those it finds.</summary>
    sealed class PoolShow : Component
    {
        const int EachFrame = 5;
        const float Reach = 3.4f, HalfCone = 18;

        /// <summary>
        /// The sparks found by the last search, kept so that the next frame can take their colour
        /// back.
        /// </summary>
        readonly List<SpriteRenderer> lit = [];
        Transform cone;
        Label count;

        protected override void OnWake()
        {
            Get<Canvas>().Add(new Label("", 28, Ink.Dim, 640, 50).At(0, 480).Out(out count));
            cone = new SceneObject("Cone").Place().Transform;
            // Has 5 * 60 = 300 sparks made ahead, sixty frames' worth of spawning. The list must
            // be filled before InitPool is called.
            var ahead = new WKPoolModifier { objsToPool = [new(Content.Load("Pools/GallerySpark"), EachFrame * 60)] };
            Host.Add(ahead);
            ahead.InitPool();
        }

        protected override void OnFrame()
        {
            for (var i = 0; i < EachFrame; i++)
            {
                // One random vector serves as both heading and speed, so a spark points the way it
                // flies and the sparks spread out at different paces.
                var way = Rand.Looks.InDisc() * 2;
                PoolUtils.Spawn<Body>("GallerySpark", default, WKUtils.Get2DRotationToward(way, default)).Velocity = way;
            }

            // Undoes the last frame's gold before the new search, so a spark that left the cone
            // dims again. One that went back to the pool meanwhile is dimmed too and doesn't come
            // out gold at its next use.
            foreach (var spark in lit)
                spark.Color = Ink.Cyan.Fade(0.55f);
            lit.Clear();
            // Goes round once in a little over 5 seconds, as 360 / 70 is about 5.1.
            cone.Rotation += 70 * Time.Delta;
            foreach (var found in WKUtils.GetCollidersInAngle(cone, Reach, HalfCone, 1 << SparkLayer))
            {
                var spark = found.Get<SpriteRenderer>();
                spark.Color = Ink.Gold;
                lit.Add(spark);
            }
            var pool = Pools.Find("Pools/GallerySpark");
            count.Text = $"{Scenes.FindAll<WKAutoDespawn>().Count} in use, {pool.Idle} waiting, {lit.Count} in the cone";
        }

        /// <summary>
        /// The cone was placed as an object of its own and the sparks come from the pool, so
        /// neither goes away with the page's canvas.
        /// </summary>
        protected override void OnDestroyed()
        {
            cone.Host.Destroy();
            foreach (var spark in Scenes.FindAll<WKAutoDespawn>())
                spark.Host.Destroy();
        }
    }

    /// <summary>Every owner writes a line in turn.</summary>
    sealed class LogShow : Component
    {
        int number;

        protected override void OnWake()
        {
            Host.Add(new WKDebugHotkey());
            WKDebug.logging = true;
            LogWindow.Show(true);
            Every(0.4f, 0.4f, Write);
        }

        protected override void OnDestroyed()
        {
            WKDebug.logging = false;
            // Puts the window back to what the setting says, since OnWake forced it open.
            LogWindow.Show(WKDebug.showLogWindow);
        }

        void Write()
        {
            var tags = Enum.GetValues<DevId>();
            // The remainder walks through the tags in order and starts over after the last, so the
            // owners take turns.
            WKDebug.Log(tags[number++ % tags.Length], $"Line {number}, written after {Time.Now:0.0} seconds");
        }
    }
}
