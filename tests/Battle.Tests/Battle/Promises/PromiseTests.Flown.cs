/*
 * Starts a game with a steady clock and answers from LocalWorld, applies a setup, goes through the
 * menus of a mode into its battle and clears the field. Then it measures: Fire adds up damage,
 * Seconds times a state, and others count shots or pickups. Golden, Super, Evolved and UnderFire
 * change the battle and return the same object, so they are chained in front of a measurement.
 * Everything steps one game and leaves its traces there, so the order of calls matters. Dispose
 * ends the game.
 */
using Torvane.ZELPlugins;

namespace Torvane;

public static partial class PromiseTests
{
    /// <summary>A battle that is entered as a player enters it. Then no more enemies come but those that are measured with.</summary>
    sealed class Flown : IDisposable
    {
        const int Level = 80, WeaponLevel = 11;
        /// <summary>
        /// Way is how far the ship swings to each side in Fire, and Pace its step in radians per
        /// frame: there and back takes 2π / 0.04, about 157 frames or 2.6 seconds.
        /// </summary>
        const float Health = 1e5f, BossSize = 2.5f, Way = 2.2f, Pace = 0.04f;

        static readonly Vector2 Place = new(0, -4);

        /// <summary>
        /// Made before the constructor's body runs, so the clock and the server are set in a game
        /// that already exists.
        /// </summary>
        readonly TestGame game = new();

        bool isUnderFire;

        /// <summary>
        /// The order matters: clock and server first, then the general progress, then the setup,
        /// which may overwrite it, and only then the way into the battle. Ship 0 keeps the one the
        /// player comes with.
        /// </summary>
        public Flown(Battle where, int ship, Action take)
        {
            // The clock starts at a fixed noon and moves with the game's own time, so no result
            // hangs on the day or the speed of the machine.
            var noon = new DateTime(2027, 1, 5, 12, 0, 0, DateTimeKind.Utc);
            (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) =
                (() => noon.AddSeconds(Time.Real), static () => Time.Real, static () => TimeSpan.Zero);
            Web.Server = LocalWorld.Answer;
            DecodeData.Set(GAMESTATE.LEVEL, Level);
            for (var level = 1; level < Level; level++)
                DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 3);
            ItemManager.SetPVPEnergy(300);
            take?.Invoke();
            Enter(where);
            // Waits up to 120 seconds until the ship has flown into place. A duel must also have
            // started; other modes pass that last test at once. If it fails, the message names the
            // scene in which it got stuck.
            Assert.True(game.RunUntil(static () => GameManager.hasInstance && Ship != null && GameManager.isPlaying
                && GameManager.Instance is { countMove: ShipFlight.InPlay } and not PvPGameManager { isGameStarted: false }, 120), $"{where}: {Scenes.Current}");
            // Without its host the level sends no more waves. Those already here are despawned
            // below.
            LevelManager.Instance.Host.SetActive(false);
            if (where == Battle.Duel) // with each second of a wave the others hear of the player
                GameManager.Instance.Every(1, 1,
                    static () => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, PvPGameManager.localPlayerData));
            Outriders.Dismiss();
            Scenes.Find<Swell>()?.Host.Destroy();
            foreach (var enemy in GameManager.aliveEnemies.ToArray())
                PoolUtils.Despawn(enemy.Transform, 0);
            if (ship == 0)
                return;
            // Ships count from 1 here and from 0 in SetShip.
            Ship.SetShip(ship - 1, WeaponLevel);
            Gun.Halt(Gun.bull9FireShieldCoroutine); // a comet takes a share of any health
            Gun.StopPrepShieldBomb();
            game.RunUntil(static () => !Gun.super, 20); // a merged ship comes with it
            Spaceship14.instance?.railgunCritChance = 0; // luck is no measure
        }

        public static Player Ship => Player.Instance;

        public static PlayerController Gun => PlayerController.Instance;

        public void Dispose() => game.Dispose();

        /// <summary>In a second, on a boss.</summary>
        public double Damage() => Fire([new(0, 2)], isBoss: true);

        /// <summary>In a second, on fifteen small ones.</summary>
        public double DamageToMany() =>
            Fire([.. Enumerable.Range(0, 15).Select(static i => new Vector2(i % 5 * 1.3f - 2.6f, 1 + i / 5 * 1.2f))], isBoss: false);

        /// <summary>How many shots it takes until the ship falls for good. One comes each second, but none while it is safe anyway.</summary>
        public double ShotsToFall()
        {
            var shots = 0;
            // A ship that does not fall gives 100, so the loop comes to an end.
            for (; shots < 100 && !Ship.IsDeath; shots++)
            {
                // Waits up to 20 seconds for the protection to pass, so that a shot is not spent
                // on a ship it cannot hurt.
                game.RunUntil(static () => !Ship.SafeLife && !Ship.isReleasingChrono, 20);
                Shoot(0);
                Fly(1);
            }
            return shots;
        }

        /// <summary>How many of 120 shots end above the ship, which nothing can hurt.</summary>
        public double Cleared()
        {
            Ship.SetInvul(1e6f);
            // The same seed puts the 120 shots in the same places in each run, so that two runs
            // can be compared.
            Rand.Seed(7);
            var cleared = 0;
            List<EBull> shots = [];
            // 1800 frames with a shot on every fifteenth make 120 shots in 30 seconds.
            for (var frame = 0; frame < 120 * 15; frame++)
            {
                if (frame % 15 == 0)
                    shots.Add(Shoot(Rand.Range(-2.5f, 2.5f)));
                Fly(1 / 60d);
                // A shot that has vanished above -4 + 1.5 = -2.5 was cleared; one that vanished
                // lower down was not. The next line drops it, so it counts once. Shots still
                // flying at the end are not counted.
                cleared += shots.Count(static shot => !shot.Host.Active && shot.Transform.Position.Y > Place.Y + 1.5f);
                shots.RemoveAll(static shot => !shot.Host.Active);
            }
            return cleared;
        }

        /// <summary>How many pickups the first kill leaves.</summary>
        public double Dropped()
        {
            StandingEnemy.Stand(0, 2, hp: 1).Kill();
            return Scenes.FindAll<BonusController>().Count;
        }

        /// <summary>How long something lasts.</summary>
        public double Seconds(Func<bool> lasts, Action begin = null)
        {
            begin?.Invoke();
            var start = Time.Now;
            // Gives up after 300 seconds, so something that stays for good measures about 300; the
            // drones that stay in the multiverse are expected by that number. What is not on at
            // the start gives about 0.
            game.RunUntil(() => !lasts(), 300);
            return Time.Now - start;
        }

        /// <summary>1 where the ship is still there after ten seconds of this.</summary>
        public double Survives(Action harm)
        {
            Ship.ClearInvulStatus();
            // A change of this value counts as a loss just as death does. Since RunUntil is true
            // when the ship was lost, the result is turned round to 0.
            var ship = Gun.typeBull;
            return game.RunUntil(() =>
            {
                harm();
                return Ship.IsDeath || Gun.typeBull != ship;
            }, 10) ? 0 : 1;
        }

        /// <summary>From now on as golden as it can become.</summary>
        public Flown Golden()
        {
            for (var i = 0; i < 400; i++)
                UIGameplay.instance.AddHexEXP(10);
            return this;
        }

        /// <summary>From now on with the super power.</summary>
        public Flown Super()
        {
            Ship.SuperPower(false, 0, 1e6f);
            return this;
        }

        /// <summary>From now on in its evolved form.</summary>
        public Flown Evolved()
        {
            // Set before the form is switched on, so that it already holds for this activation.
            Ship.evolveActiveDurMult = 1e4f;
            Ship.ActivateEvolve(true);
            game.Run(3);
            return this;
        }

        /// <summary>From now on four shots a second come at the ship while it fires.</summary>
        public Flown UnderFire()
        {
            // Only Fire reads this, so it makes no difference to the other measurements.
            isUnderFire = true;
            return this;
        }

        public void Fly(double seconds)
        {
            for (var frame = 0; frame < seconds * 60; frame++)
            {
                // Written before each step, so the ship cannot drift from the place at which shots
                // are aimed.
                Gun.Transform.Position = Place;
                game.Step();
            }
        }

        static EBull Shoot(float x)
        {
            var shot = PoolUtils.Spawn<EBull>("BullEnemy", Place + new Vector2(x, 8));
            shot.speed = 8;
            return shot;
        }

        /// <summary>
        /// Runs 14 seconds and leaves the first two out, while shots are still on their way. The
        /// losses of all targets in the other 720 frames are added up and divided by 12: 50 in each
        /// frame make 36,000, or 3000 a second.
        /// </summary>
        double Fire(Vector2[] places, bool isBoss)
        {
            const int WarmUp = 2, Seconds = 12;
            Rand.Seed(7);
            Ship.SetInvul(1e6f);
            var targets = Array.ConvertAll(places, at => StandingEnemy.Stand(at.X, at.Y, isBoss, Health));
            var lost = 0d;
            for (var frame = 0; frame < (WarmUp + Seconds) * 60; frame++)
            {
                if (isUnderFire && frame % 15 == 0)
                    Shoot(Rand.Range(-1f, 1));
                // Over a crowd a pilot moves from side to side.
                Gun.Transform.Position = new(places.Length == 1 ? 0 : Way * MathF.Sin(frame * Pace), Place.Y);
                // Place and size are set again on each frame, so a target that moves or is pushed
                // is still hit as before.
                for (var i = 0; i < places.Length; i++)
                    (targets[i].Transform.Position, targets[i].Transform.LocalScale) = (places[i], new(isBoss ? BossSize : 1));
                game.Step();
                foreach (var target in targets)
                {
                    if (frame >= WarmUp * 60)
                        lost += StandingEnemy.Lost(target);
                    // Filled up after each frame, also while warming up, so that Lost gives the
                    // loss of that frame alone and the target lasts to the end.
                    target.hp = Health;
                }
            }
            foreach (var target in targets)
            {
                // The mark is taken off before the object goes back to the pool, which may hand it
                // out again.
                target.boss = false;
                PoolUtils.Despawn(target.Transform, 0);
            }
            return lost / Seconds;
        }

        /// <summary>
        /// Only sets the entry going, by the button or call that belongs to each mode; the
        /// constructor then waits for the battle itself.
        /// </summary>
        void Enter(Battle where)
        {
            switch (where)
            {
                case Battle.Campaign or Battle.Endless:
                    Load("ChoseLevel");
                    GameManager.levelScene = 61;
                    UICustomItem.Show(where == Battle.Endless);
                    game.Run(1);
                    UICustomItem.Instance.btnStart.Click();
                    break;
                case Battle.Hero:
                    Load("ChoseLevel");
                    (ItemManager.planetHero, GameManager.levelScene) = (1, 1);
                    // The hero's ship is unlocked before the window that offers it opens.
                    DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(1), 1);
                    UICustomHero.Show();
                    game.Run(1);
                    UICustomHero.Instance.ClickPlay();
                    break;
                case Battle.Tide:
                    Load("Event");
                    Manager.Instance.StartEventGame();
                    break;
                case Battle.Run:
                    RaduvizoZManager.CheckingCurrentSeason();
                    Load("RaduvizoZHome");
                    RaduvizoZManager.Instance.PlayRaduvizoZ(0);
                    break;
                case Battle.Duel:
                    SteadyRival.Meet();
                    break;
                case Battle.Survival:
                    GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
                    SurvivalHomeManager.SendJoinCmd();
                    break;
            }
        }

        void Load(string scene)
        {
            game.Load(scene);
            game.Run(2);
            // Popups can lie on top of one another, so the topmost is hidden and the game runs on
            // before the next look.
            while (!PopupManager.IsScreenFree)
            {
                PopupManager.Instance.Top.Hide();
                game.Run(1);
            }
        }
    }
}
