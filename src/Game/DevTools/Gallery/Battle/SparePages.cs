/*
 * Runs enemy behaviour, and a few pieces of movement and trail code, each in a small component of
 * its own. Hidden sets out four Vanishing enemies. Moves places the others in two columns with a
 * note above each. The components do their work once they begin: timers repeat a scene, OnFrame
 * moves things along, and Telling gives those with a figure to show a label to write it on.
 */
namespace Torvane;

/// <summary>Who hides and returns, and moves that an enemy can be told to make, though none is so far.</summary>
static class SparePages
{
    [GalleryPage("Enemies/Hidden")]
    static SceneObject Hidden()
    {
        var page = new SceneObject("Hidden") { new Field(), new StarBackground() };
        // Takes kinds 0, 3, 6 and 9, at x -2.7, -0.9, 0.9 and 2.7.
        for (var i = 0; i < 4; i++)
            page.Add(new SceneObject("Place", at: new(i * 1.8f - 2.7f, 3)) { new Vanishing { kind = i * 3 } });
        return page;
    }

    [GalleryPage("Enemies/Spare moves")]
    static SceneObject Moves()
    {
        var page = new SceneObject("Moves") { new Field(), new StarBackground() };
        Place("round and round", new(-1.8f, 3), new Rounds());
        Place("a rock that grows harder", new(1.8f, 3), new Hardening());
        Place("after a level that was lost", new(-1.8f, -0.6f), new Strength());
        Place("by the points of its way", new(1.8f, -0.6f), new ByPoints());
        Place("a trail that feels what it meets", new(-1.8f, -4), new Feeling());
        Place("remembers two seconds", new(1.8f, -4), new Remembering());
        return page;

        void Place(string name, Vector2 at, Component what)
        {
            page.Add(new SceneObject("Place", at: at) { what });
            page.Add(DrawingPages.Note(name, at + new Vector2(0, 1.2f)));
        }
    }

    /// <summary>
    /// Hangs an empty label below the component's object and returns it, so that the caller can
    /// rewrite its text at each tick.
    /// </summary>
    static Label Telling(Component where)
    {
        var label = new Label("", 30, Ink.Ice, 300, 40);
        where.Host.Add(new SceneObject("Number", at: new(0, -0.8f), scale: 0.01f) { label });
        return label;
    }

    sealed class Vanishing : Component
    {
        public int kind;

        protected override void OnBegin()
        {
            var enemy = EnemyPages.Bring("EnemyNew", kind, Transform.Position, Transform);
            // The place to return to and the flag are both set before the attack is started.
            enemy.posReturn.Position = Transform.Position;
            enemy.isTeleAttack = true;
            enemy.StartTeleAttack();
        }
    }

    sealed class Rounds : Component
    {
        /// <summary>
        /// One round lasts 12 seconds: the enemy circles until second 9, dies at 11, and a new one
        /// comes a second later, so there is one at a time.
        /// </summary>
        protected override void OnBegin() => Every(0, 12, () =>
        {
            var enemy = EnemyPages.Bring("EnemyNew", 5, Transform.Position, Transform);
            // The flight is replaced before NMoveAround is called, so that the move starts with
            // this delay.
            enemy.eFly.flight = new() { delayNextMoveAround = 0.5f };
            enemy.eFly.NMoveAround();
            After(9, enemy.eFly.stopMoveAround);
            After(11, enemy.Die);
        });
    }

    sealed class Hardening : Component
    {
        protected override void OnBegin()
        {
            var (rock, label) = (PoolUtils.Spawn<Stone>("Rock", Transform.Position), Telling(this));
            rock.SetInfo(0, 20, 0, false, 0, 0, false, false);
            Every(1, 1, () =>
            {
                rock.UpHp(10);
                label.Text = $"{rock.hp:0}";
            });
        }
    }

    sealed class Strength : Component
    {
        protected override void OnBegin()
        {
            var label = Telling(this);
            Every(0, 1, () =>
            {
                // The lost level is part of the shared game state, so it is kept here and put back
                // at the end of the same call. In between a random one stands in its place while
                // the enemy's parameters are worked out. The label has to be written before the
                // old value returns, as it reads the random level from there.
                var (record, lost) = (new EnemyObject(), GAMESTATE.lastLoseLevel);
                GAMESTATE.lastLoseLevel = Rand.Range(1, 60);
                SpawnEnemy.ConfigEnemyParameter(null, record);
                label.Text = $"{GAMESTATE.lastLoseLevel}: {record.hp}";
                GAMESTATE.lastLoseLevel = lost;
            });
        }
    }

    sealed class ByPoints : Component
    {
        static readonly List<Vector2> way = [new(-1, 0), new(-1, 0), new(-0.3f, 0.7f), new(0.3f, -0.7f), new(1, 0), new(1, 0)];

        protected override void OnBegin() => Host.Add(new SpriteRenderer("enemies/minnow"));

        /// <summary>
        /// The cosine turns time into a share of the way between 0 and 1: 0 at the start, 1 after
        /// about 3.1 seconds, 0 again after 6.3, slowing at both ends. The offset repeats the place
        /// that Moves gives this component, so the two must be changed together.
        /// </summary>
        protected override void OnFrame() =>
            Transform.Position = new Vector2(1.8f, -0.6f) + PathMovement.GetPoint(way, 0.5f - 0.5f * MathF.Cos((float)Time.SinceLoad));
    }

    /// <summary>It goes round and round; of all that way it takes back only the last part.</summary>
    sealed class Remembering : Component
    {
        readonly WKTimeBody past = new() { stopsShip = false };
        Vector2 middle;
        float turn;
        bool isBack;

        protected override void OnBegin()
        {
            middle = Transform.Position;
            Host.Add(new SpriteRenderer("enemies/hand"));
            Host.Add(past);
            past.StartRecording();
            // The two timers share a period of 8 and are 2 apart. It runs back at 6, 14 and 22
            // seconds, and records anew at 8, 16 and 24.
            Every(6, 8, () =>
            {
                isBack = true;
                past.PlayBackward(fromEnd: true);
            });
            Every(8, 8, () =>
            {
                isBack = false;
                past.StartRecording();
            });
        }

        protected override void OnFrame()
        {
            // While time runs back the position is left to the time body; setting it here as well
            // would undo the playback. The angle stands still too.
            if (isBack)
                return;
            turn += 120 * Time.Delta;
            Transform.Position = middle + WKUtils.PointOnArc(0.6f, turn);
            // Trims the record only once it holds more than 120 points, which keeps it from
            // growing through the whole six seconds.
            if (past.points.Count > 120)
                past.TrimRange();
        }
    }

    sealed class Feeling : Component
    {
        protected override void OnBegin()
        {
            // The targets are on the player's layer because that is the one layer in the mask of
            // the trail's collider below.
            foreach (var x in new[] { -0.8f, 0.8f })
                Host.Add(new SceneObject("Target", Layers.Player, at: new(x, 0))
                {
                    new CircleCollider(0.2f), new SpriteRenderer("engine/disc") { Size = new(0.4f), Color = Ink.Cyan },
                });
            var trail = new TrailRenderer("engine/trail", 0.3f) { Lifetime = 1.2f, Order = 10 };
            var sparks = new Particles("engine/spark")
            {
                PlayOnEnable = false, Loop = false, From = Emitter.Circle(0.1f), Lifetime = 0.3f, Speed = (1, 2.5f),
                Size = 0.16f, Order = 12, Colors = new Gradient(Color.White, Color.Hex("#FFB04A")).Fade((0, 1), (1, 0)),
            };
            var feeler = new SceneObject("Feeler")
            {
                trail, new WKTrailCollider { tr = trail, width = 0.2f, layer = Layers.Mask(Layers.Player), psHit = sparks },
            };
            // The sparks get an object beside the feeler, so they are not carried along as it
            // flies on.
            Host.Add(new SceneObject("Sparks") { sparks });
            Host.Add(feeler);
            Every(0, 3, () =>
            {
                feeler.Transform.LocalPosition = new(-1.6f, 0);
                // Cleared after the jump back to the left, or the trail would draw a line across
                // the way back. The flight takes 1.5 seconds and the trail lives 1.2, so it has
                // faded before the next start at 3.
                trail.Clear();
                feeler.Transform.LocalMoveTo(new(1.6f, 0), 1.5f);
            });
        }
    }
}
