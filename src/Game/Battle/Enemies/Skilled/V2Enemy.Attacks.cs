/*
 * Gives a V2 enemy its extra behaviour through a small object that the Type setter makes. Its
 * constructor plays the aura and hooks Execute to the enemy's timers, to the end of its flight or
 * to OnDie. Timers, detectors, effects and strengths all belong to the enemy, which the pool uses
 * again, so End has to take back whatever was hooked. Hazards that outlast the enemy come from the
 * pool or from TrapManager.
 */
namespace Torvane;

/// <summary>The behaviours, each for one life of its enemy.</summary>
public partial class V2Enemy
{
    /// <param name="main">Whose behaviour it is.</param>
    /// <param name="aura">How one tells it from others.</param>
    public abstract class BaseAttack(V2Enemy main, Particles aura)
    {
        protected readonly V2Enemy main = Shine(main, aura);

        /// <summary>
        /// Shared by all behaviours, so what it holds counts only straight after a search in the
        /// same call.
        /// </summary>
        protected static readonly List<Player> targets = [];

        public abstract void Execute();

        /// <summary>Its enemy has died, or has another behaviour from now on.</summary>
        public virtual void End()
        {
            // End may come twice, at death and again when the enemy is disabled. Removing a
            // handler that is not there does nothing, so one End serves those that run by a clock
            // and those that wait for death.
            main.Cancel(Execute);
            main.OnDie -= Execute;
            main.OnDie -= End;
        }

        /// <summary>Again and again until the enemy dies.</summary>
        protected void Repeat(float seconds)
        {
            main.Every(seconds, seconds, Execute);
            main.OnDie += End;
        }

        /// <summary>
        /// Die raises OnDie before the base class does its part, so Execute still finds the enemy
        /// where it fell.
        /// </summary>
        protected void AtDeath() => main.OnDie += Execute;

        static V2Enemy Shine(V2Enemy main, Particles aura)
        {
            aura?.Play();
            return main;
        }
    }

    /// <summary>Leaves a pillar of fire.</summary>
    sealed class FirePilarAttack : BaseAttack
    {
        public FirePilarAttack(V2Enemy main) : base(main, main.firePilar) => AtDeath();

        public override void Execute()
        {
            if (ItemManager.isTryNow)
                return;
            var pillar = PoolUtils.Spawn<FirePillar>("FirePillar", main.VisualTransform.Position);
            // The pillar clears main when it is enabled, and would hurt during its warning if it
            // were set at once. The timer is the pillar's own because the enemy is dying as this
            // runs.
            if (pillar != null)
                pillar.After(main.firePillarSO.AttackDelay, () => pillar.main = main);
        }
    }

    /// <summary>Swells once it has flown in, then dives at the ship and bursts.</summary>
    sealed class TerroristAttack : BaseAttack
    {
        const float Growth = 1.05f, GrowTime = 0.2f, WaitForDead = 0.5f;

        float currentTime;
        Tween dive;
        bool isDiving;

        public TerroristAttack(V2Enemy main) : base(main, main.terroristVfx)
        {
            main.eFly.goesOwnWay = true;
            main.eFly.OnEndMove += Begin;
            main.OnDie += End;
        }

        public override void End()
        {
            dive.Stop();
            // The mark may have been taken off the enemy by Dive, so it would not vanish along
            // with it.
            main.diveMark.SetActive(false);
            main.eFly.goesOwnWay = false;
            main.Cancel(Explode);
            main.eFly.OnEndMove -= Begin;
            base.End();
        }

        public override void Execute()
        {
            // A frozen tick neither swells it nor counts, so freezing puts off the dive.
            if (main.checkFrozen)
                return;
            main.Transform.ScaleTo(main.Transform.LocalScale.X * Growth, GrowTime).With(Ease.InOutQuad);
            currentTime += main.terroristSO.IncreaseSizeInterval;
            // With the defaults of 0.5 and 3 the sixth tick starts the dive, when it has grown to
            // about 1.34 times its size.
            if (currentTime < main.terroristSO.AtkDelay || isDiving)
                return;
            isDiving = true;
            main.Cancel(Execute);
            var player = Player.Instance;
            if (player == null || player.IsDeath)
                main.After(WaitForDead, Explode);
            else
                Dive(player.Transform.Position);
        }

        void Dive(Vector2 target)
        {
            // Without a parent the mark stays at the target while the enemy flies there.
            main.diveMark.Transform.SetParent(null);
            main.diveMark.Transform.Position = target;
            main.diveMark.SetActive(true);
            // The target is where the ship was when the dive began, so it can still get away. The
            // duration is the same for any distance.
            dive = main.VisualTransform.MoveTo(target, main.terroristSO.MoveToPlayerDuration).Then(Explode);
        }

        void Begin()
        {
            // Taken off at once, or the end of a later move would start a second clock.
            main.eFly.OnEndMove -= Begin;
            main.Every(main.terroristSO.IncreaseSizeInterval, main.terroristSO.IncreaseSizeInterval, Execute);
        }

        void Explode()
        {
            // A timer or tween may still call this after the enemy was disabled or got another
            // behaviour.
            if (main.attack != this)
                return;
            var explosion = PoolUtils.Spawn<TerroristExplosion>("TerroristExplosion", main.VisualTransform.Position);
            if (explosion != null)
            {
                explosion.ExplodeRadius = main.terroristSO.ExplodeRadius;
                explosion.CheckTarget(main);
            }
            // Comes last: it raises OnDie, and so runs End, which clears the mark.
            main.Die();
        }
    }

    /// <summary>Lays dark mist over parts of the field.</summary>
    sealed class WraithAttack : BaseAttack
    {
        public WraithAttack(V2Enemy main) : base(main, main.darkAura) => Repeat(main.wraithSO.AttackInterval);

        static EnemyDarkMist Mist
        {
            get
            {
                TrapManager.InitInstance();
                return TrapManager.instance.enemyMist;
            }
        }

        public override void Execute()
        {
            if (main.isHelpless)
                return;
            Mist.Active();
            main.darkExplosion?.Play();
        }

        public override void End()
        {
            base.End();
            // Takes the mist only if there is one, without InitInstance. Shuffling also goes back
            // to the first of the new order.
            if (TrapManager.instance is { enemyMist: { } mist })
                mist.ShuffleMist();
        }
    }

    /// <summary>Throws a shot of the player's back at him.</summary>
    public static void Deflect(BulletController bullet, Vector2 player, float speed)
    {
        if (!bullet.Host.Active)
            return;
        var at = bullet.Transform.Position;
        var deflected = PoolUtils.Spawn<EBull>("BullEnemyDeflect", at, QorUtil.GetZangleFromTwoPosition(at, player) + 180);
        if (deflected != null)
            deflected.speed = speed;
        SoundManager.instance.PlaySoundFx("Bounce", 0.6f, 0.15f);
        // The player's shot goes even when the pool gave no bullet to send back.
        bullet.Destroy();
    }

    /// <summary>Throws the player's shots back at him.</summary>
    sealed class ShielderAttack : BaseAttack
    {
        readonly List<BulletController> bullets = [];

        public ShielderAttack(V2Enemy main) : base(main, null) => Repeat(main.shielderSO.AttackInterval);

        public override void Execute()
        {
            var player = Player.Instance;
            if (!main.Host.Active || main.isHelpless || player == null)
                return;
            main.slashVfx?.Restart();
            main.bulletDetection.CheckTargets(main.VisualTransform.Position, main.shielderSO.AttackRadius, bullets);
            // The speed is 6 without Haste and 9 at a Haste of 0.5.
            foreach (var bullet in bullets)
                Deflect(bullet, player.Transform.Position, 6 + 6 * Haste);
        }
    }

    /// <summary>Its death makes its neighbours stronger.</summary>
    sealed class ReinforcementAttack : BaseAttack
    {
        const float LargerSize = 1.2f, GrowTime = 0.2f;

        readonly List<Enemy> enemies = [];

        public ReinforcementAttack(V2Enemy main) : base(main, main.reinforceAura) => AtDeath();

        public override void Execute()
        {
            var data = main.reinforcementSO;
            main.enemyDetection.CheckTargets(main.VisualTransform.Position, data.SpreadRadius, enemies);
            // An enemy found twice would otherwise be strengthened twice, to 2.25 times its health
            // instead of 1.5.
            foreach (var enemy in enemies.Distinct())
            {
                // The parts of a boss share its health, so none may have more than its part.
                if (enemy == main || enemy.boss)
                    continue;
                var size = enemy.Transform.LocalScale.X;
                // Only size is held back: one of size 1 grows to 1.2 and then no more, while
                // health and bullet speed rise with each such death nearby.
                if (size < LargerSize)
                    enemy.Transform.ScaleTo(size * LargerSize, GrowTime).With(Ease.InOutQuad);
                enemy.maxHp *= data.HpIncrease;
                // Filled up to the new maximum, so a wounded neighbour is healed as well.
                enemy.SetHp(enemy.maxHp);
                enemy.speedBullet *= data.BulletSpeedIncrease;
                SoundManager.instance.PlaySoundFx("ShieldStart1", 0.5f, 0.5f);
            }
        }
    }

    /// <summary>Rings of fear, each wider than the last. A ship in one cannot shoot for a while.</summary>
    sealed class FearAttack : BaseAttack
    {
        const float SpreadTime = 0.2f, Notice = 1.2f;

        float fearRadius;
        int increaseCount;

        public FearAttack(V2Enemy main) : base(main, main.fearEnemyAura)
        {
            fearRadius = main.fearSO.AttackRadius;
            // An earlier life may have left it enlarged.
            if (main.fearExplosion != null)
                main.fearExplosion.Transform.LocalScale = Vector2.One;
            Repeat(main.fearSO.AttackInterval);
            // Starts Notice earlier than the scream and then keeps the same beat: with the
            // defaults it warns at 2.3 seconds and screams at 3.5. AttackInterval has to be longer
            // than Notice.
            main.Every(main.fearSO.AttackInterval - Notice, main.fearSO.AttackInterval, Warn);
        }

        /// <summary>
        /// The first ring keeps its radius and the next MaxGrow rings add 1 each: 1.6, 2.6, 3.6,
        /// then 3.6 for good.
        /// </summary>
        bool Grows => increaseCount > 0 && increaseCount <= main.fearSO.MaxGrow;

        public override void End()
        {
            main.Cancel(Warn);
            // Killed between the scream and its effect, it frightens nobody.
            main.Cancel(Frighten);
            main.fearReach?.SetActive(false);
            base.End();
        }

        public override void Execute()
        {
            // A scream missed this way is not counted, so the next one is no wider for it.
            if (main.isHelpless)
            {
                main.fearReach?.SetActive(false);
                return;
            }
            if (Grows)
            {
                fearRadius++;
                // Relative to the first radius, for which the effect was drawn: 2.6 / 1.6 gives a
                // scale of 1.625.
                if (main.fearExplosion != null)
                    main.fearExplosion.Transform.LocalScale = new(fearRadius / main.fearSO.AttackRadius);
            }
            main.fearExplosion?.Restart();
            SoundManager.instance.PlaySoundFx("Run Whisper", 0.6f, 0.5f);
            main.After(SpreadTime, Frighten);
            increaseCount++;
        }

        void Warn()
        {
            if (main.fearReach == null)
                return;
            // Execute widens the radius only later, so the mark has to add that step beforehand.
            main.fearReach.Transform.LocalScale = new(fearRadius + (Grows ? 1 : 0));
            main.fearReach.SetActive(true);
        }

        void Frighten()
        {
            main.fearReach?.SetActive(false);
            main.playerDetection.CheckTargets(main.VisualTransform.Position, fearRadius, targets);
            if (targets.Count > 0)
                PlayerController.Instance.ApplyDebuff(PlayerDebuff.Fear, main.fearSO.DebuffDuration, canStack: true);
        }
    }

    /// <summary>Spits as it dies.</summary>
    sealed class PoisonBullAttack : BaseAttack
    {
        public PoisonBullAttack(V2Enemy main) : base(main, main.poisonAura) => AtDeath();

        public override void Execute()
        {
            TrapManager.InitInstance();
            var at = main.VisualTransform.Position;
            TrapManager.instance.trapPoisonBull.Active(at.X, at.Y);
        }
    }

    /// <summary>Leaves lightning that strikes towards the ship.</summary>
    sealed class ElectricBarrierAttack : BaseAttack
    {
        public ElectricBarrierAttack(V2Enemy main) : base(main, main.electricAura) => AtDeath();

        public override void Execute()
        {
            // Asked at death, whereas the pillar of fire has the same rule checked when its
            // behaviour is chosen.
            if (!MayLeaveHazards || ItemManager.isTryNow)
                return;
            TrapManager.InitInstance();
            // Hands over the enemy and not just its place, because a ThunderPillar searches with
            // its owner's detector.
            TrapManager.instance.trapElectricBarrier.Active(main);
        }
    }
}
