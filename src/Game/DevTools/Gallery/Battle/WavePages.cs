/*
 * Shows rocks in all their variants, and plays the campaign's waves one after the other. Quarry
 * lays out its rocks once and then repeats the short-lived effects on timers. Cinema runs a single
 * coroutine that looks up a wave, builds it, starts its spawner, waits and clears up before it
 * goes on. Both set the static GameManager.state themselves, as no level does it for them.
 */
namespace Torvane;

/// <summary>The gallery's pages on what comes in waves.</summary>
static class WavePages
{
    [GalleryPage("Enemies/Rocks")]
    static SceneObject Rocks() => new("Rocks") { new StarBackground(), new Quarry() };

    /// <summary>The campaign's waves, from the level that the command line names on. Nobody fights them.</summary>
    [GalleryPage("Enemies/Waves")]
    static SceneObject Waves()
    {
        // One label in two roles: Cinema writes to it, and the "Title" object shows it. At a scale
        // of 0.01 its width of 640 comes to 6.4 units.
        var title = new Label("", 30, Color.Hex("#CFE6FF"), width: 640, height: 40);
        return new("Waves") { new StarBackground(), new Cinema { title = title }, new SceneObject("Title", at: new(0, -5.4f), scale: 0.01f) { title } };
    }

    /// <summary>Every look, and what is left of it.</summary>
    sealed class Quarry : Component
    {
        protected override void OnBegin()
        {
            GameManager.state = GameManager.State.StartGame;
            // A row for each type at y = 4.3, 2.4 and 0.5, with three rocks in each; the iron and
            // the explosive one follow below.
            for (var type = 1; type <= 3; type++)
                for (var x = -1; x <= 1; x++)
                    Bring(type, new(x * 2.2f, 6.2f - type * 1.9f), false, false);
            Bring(3, new(-1.7f, -2), true, false);
            Bring(3, new(1.7f, -2), false, true);
            PoolUtils.Spawn<Stone>("ElectricRock", new(0, -0.9f)).SetInfo(2, 100, 0, false, 0, 0, false, false);
            foreach (var (who, x) in new[] { ("Hen", -2.2f), ("HenEgg", 0), ("AngryHen", 2.2f) })
            {
                var made = Content.Load("Enemies/" + who).Make(new Vector2(x, -3.7f));
                // Holds still what has an EggController; the others have no such speed to set and
                // are left as they are.
                made.Get<EggController>()?.speed = 0;
            }
            Every(1, 1.5f, () => PoolUtils.Spawn("ExStone", new(0, -2)));
            Every(1, 1.5f, static () => HenTemplates.Pluck(new(-2.2f, -3.4f)));
            Every(0.5f, 3, () =>
            {
                var rocket = PoolUtils.Spawn<BombLaser>("BombLaser", new(3.1f, -5));
                // Set before StartBomb, so that the rocket starts without a delay.
                rocket.timeDelayStart = 0;
                rocket.StartBomb();
            });
        }

        void Bring(int type, Vector2 at, bool isIron, bool isExplose)
        {
            var rock = PoolUtils.Spawn<Stone>("Rock", at);
            rock.Transform.SetParent(Transform);
            rock.SetInfo(type, 10, 0, true, 0, 10, isIron, isExplose);
        }
    }

    sealed class Cinema : Component
    {
        /// <summary>
        /// Seconds that a wave stays on before it is removed, whether or not all of it has come.
        /// </summary>
        const float Each = 10;

        public Label title;

        /// <summary>
        /// A level of 0 or less begins at level 1.
        /// </summary>
        protected override void OnBegin() => Run(Play(Math.Max(1, LaunchOptions.Current.Level)));

        IEnumerator<Wait> Play(int level)
        {
            for (var number = 1; ; number++)
            {
                if (LevelContent.FindWave($"Level{level}-{number}") is not { Number: > 0, Level: var file })
                {
                    // A gap after the first wave means that the level is over: the number goes to
                    // 0 and the loop makes it 1, so a missing 3-6 leads to 4-1. A level without
                    // even a first wave ends the show.
                    if (number == 1)
                        yield break;
                    (level, number) = (level + 1, 0);
                    continue;
                }
                // Waves are numbered from 1, the list from 0.
                var wave = file.Waves[number - 1];
                if (wave.ContainsKey("boss"))
                    continue;
                title.Text = $"{level}-{number}  {wave["name"]}";
                GameManager.levelScene = level; // whose region paints them
                var made = LevelContent.Find($"Level{level}-{number}").Make(parent: Transform);
                // The wave gets a frame to settle before the state changes, it is activated and
                // its spawner starts, in this order.
                yield return Wait.Frame;
                GameManager.state = GameManager.State.Playing;
                made.SetActive(true);
                made.Get<BaseSpawner>().StartSpawn();
                yield return Each;
                made.Destroy();
                // Rocks are removed apart from the wave's own object. The loop walks a copy, since
                // destroying a rock may change the list.
                foreach (var rock in GameManager.aliveStones.ToArray())
                    rock.Destroy();
            }
        }
    }
}
