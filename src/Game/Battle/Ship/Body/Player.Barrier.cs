/*
 * Keeps the points of the ship's barrier, decides whether they can take a hit, and drives its
 * effects, sounds and gauge. Limits are read on first use and cached by ship index. Points come in
 * through AddBarrierHp, or with AlwaysFull by merely reading barrierHp, and a rise to full
 * capacity leads to OnFullBarrier. BarrierTakeHit weighs them against Battle.waveDamage and spends
 * them. Changes only set queuedUpdateBarrierUI; ShowBarrier does the drawing, and may itself start
 * the super.
 */
namespace Torvane;

/// <summary>
/// The barrier, a gear that grows with the waves and takes one lethal hit in a battle. The profile service chooses one of five sets of rules;
/// with the last one a full barrier cloaks the ship instead.
/// </summary>
public partial class Player
{
    const string UsedBarrier = "EndlessUsedBarrier";
    const int GrowsByKills = 3, AlwaysFull = 4, Cloaks = 5, SuperTime = 10;
    const float FullCloak = 1000;

    /// <summary>
    /// A single value, unlike the arrays by ship below: after a change of ship the same points are
    /// measured against the other ship's limits.
    /// </summary>
    public float _barrierHp;
    public bool barrierTookHit;                 // it never does so again in this battle
    public float barrFixedHpPerEnemy;
    public bool queuedUpdateBarrierUI;
    public Particles fxBarrier, fxBarrierExplosion;
    public Sound[] acBarrierStart = ["ShieldStart1"], acBarrierExplosion = ["Shield Break"], acBarrierShutdown = ["Shield Down"];

    // By ship index; below 0 it has not been read yet.
    public int[] _barrierLevel = Unread<int>(-1);
    public float[] _barrierFullMaxHp = Unread(-1f), _barrierMaxHp = Unread(-1f), _barrierWaveHp = Unread(-1f), _barrierDuration = Unread(-1f);
    public bool[] _fullBarrSupTriggered = new bool[GameManager.ShipCount];
    public float[] barRegenRate;

    static int BarrierVersion => UpdateProfileBehaviour.config.barrVer;

    static BattleGearConfig Gear => BattleGearConfig.instance;

    static bool HasBarrier => !UpdateProfileBehaviour.config.disBarr2 && Battle != null && Battle.Mode.Brings(Belonging.Barrier);

    int Ship => playerCtrl.typeBull;

    public int barrierLevel => Read(_barrierLevel, static ship => BattleGearManager.GetLevel(ship, BattleGearType.BAR));

    /// <summary>What it could hold at its best.</summary>
    public float barrierFullMaxHp
    {
        get => HasBarrier ? Read(_barrierFullMaxHp, FullCapacity) : 0;
        set => _barrierFullMaxHp[Ship] = value;
    }

    /// <summary>What it can hold at the moment: bursting takes some of it away.</summary>
    public float barrierMaxHp
    {
        get => HasBarrier ? Read(_barrierMaxHp, _ => barrierFullMaxHp) : 0;
        set
        {
            _barrierMaxHp[Ship] = value;
            queuedUpdateBarrierUI = true;
        }
    }

    /// <summary>What each wave adds.</summary>
    public float barrierWaveHp => GetBarrierWaveHP();

    /// <summary>
    /// With 50 points a wave and a capacity of 120, wave indexes 0, 1 and 2 allow 50, 100 and 120.
    /// barrierMaxHp must not be negative here, for Math.Clamp throws if its upper bound is below
    /// the lower.
    /// </summary>
    public float barrierCurWaveMaxHp => !LevelManager.instanceExists ? barrierFullMaxHp
        : Math.Clamp(barrierWaveHp * (LevelManager.Instance.waveIndex + 1), 0, barrierMaxHp);

    /// <summary>Seconds of the cloak.</summary>
    public float barrierDuration
    {
        get => Read(_barrierDuration, static ship => BattleGearManager.GetCurrentStrength(ship, BattleGearType.BAR, sub: true));
        set => _barrierDuration[Ship] = value;
    }

    public bool fullBarrSupTriggered
    {
        get => _fullBarrSupTriggered[Ship];
        set => _fullBarrSupTriggered[Ship] = value;
    }

    public float barrierHp
    {
        get
        {
            if (!HasBarrier)
                return 0;
            if (BarrierVersion == Cloaks)
                return _barrierHp;
            // Only the reading is cut to the wave's limit. Points stored above it count as soon as
            // a later wave raises the limit.
            if (BarrierVersion != AlwaysFull)
                return _barrierHp < 0 ? 0 : Math.Min(_barrierHp, barrierCurWaveMaxHp);
            if (barrierTookHit)
                return _barrierHp = 0;
            var most = barrierCurWaveMaxHp;
            var hasGrownFull = _barrierHp < most && most >= barrierFullMaxHp;
            // Reading refills the barrier in this version, so the getter has side effects. The
            // value is stored before OnFullBarrier runs, so that another read from there finds no
            // growth and does not start it again.
            _barrierHp = most;
            if (hasGrownFull)
                OnFullBarrier();
            return most;
        }
        set
        {
            var points = Math.Clamp(value, 0, BarrierVersion == AlwaysFull ? barrierCurWaveMaxHp : barrierMaxHp);
            // Full means the original capacity, not what a burst has left. If 100 of 300 were
            // taken away, the clamp stops at 200 and this stays false.
            var hasGrownFull = points > _barrierHp && points >= barrierFullMaxHp;
            _barrierHp = points;
            queuedUpdateBarrierUI = true;
            if (hasGrownFull)
                OnFullBarrier();
        }
    }

    /// <summary>What a wave adds is the mode's to say.</summary>
    public float GetBarrierWaveHP()
    {
        // Only a positive share is kept; a zero is worked out again at each call. Without a count
        // of waves, the first wave brings the whole capacity.
        if (_barrierWaveHp[Ship] > 0)
            return _barrierWaveHp[Ship];
        return _barrierWaveHp[Ship] = LevelManager.instanceExists && LevelManager.Instance.GetNumOfWave() is > 0 and var waves
            ? Battle.Mode.BarrierOfWave(barrierFullMaxHp, waves) : barrierFullMaxHp;
    }

    public float GetBarrFixedHpPerEnemy() => barrFixedHpPerEnemy = Battle.Mode.BarrierOfKill(barrierWaveHp, SpawnEnemy.GetEnemyCount());

    /// <summary>What a pickup of power gives, and a part of it a kill.</summary>
    public float GetBarRegenRate()
    {
        if (BarrierVersion == AlwaysFull)
            return GetBarrFixedHpPerEnemy();
        // Built once for all ships, so levels are asked for directly; barrierLevel knows only the
        // present ship.
        barRegenRate ??= [.. Enumerable.Range(0, GameManager.ShipCount)
            .Select(static ship => BattleGearManager.GetBarrierRegenRate(BattleGearManager.GetLevel(ship, BattleGearType.BAR)))];
        return barRegenRate[Ship];
    }

    public void AddBarrierHp(float hp)
    {
        if (!HasBarrier || barrierHp >= barrierMaxHp)
            return;
        var most = BarrierVersion == AlwaysFull && LevelManager.instanceExists
            ? Math.Min(barrierWaveHp * (LevelManager.Instance.waveIndex + 1), barrierMaxHp) : barrierMaxHp;
        // The sum starts from the reading, which the wave's limit may have cut. With a limit of
        // 100, a capacity of 300 and gains of 20, 120 is stored, and the next gain gives 120
        // again, not 140.
        barrierHp = Math.Clamp(barrierHp + hp, 0, most);
    }

    /// <summary>Takes a lethal hit, if it holds enough and has not done so before.</summary>
    public bool BarrierTakeHit()
    {
        if (!HasBarrier || BarrierVersion == Cloaks || BarrierVersion == AlwaysFull && barrierHp < Battle.waveDamage)
            return false;
        // Reached also by a barrier that is used up or too weak, except with AlwaysFull, where a
        // weak one has returned above with its effect untouched.
        fxBarrier?.Stop();
        if (barrierTookHit || barrierHp < Battle.waveDamage)
            return false;
        fxBarrierExplosion?.Play();
        SoundManager.Instance.PlaySoundFx(acBarrierExplosion);
        // Has to be set before the points are cleared, or the next read with AlwaysFull could fill
        // them again.
        barrierTookHit = true;
        // The check above ensures that the points cover the damage, and they never exceed the
        // capacity, so the difference cannot fall below 0, which Read would take for unread.
        barrierMaxHp = BarrierVersion == AlwaysFull ? 0 : barrierMaxHp - Battle.waveDamage;
        barrierHp = 0;
        if (barrierLevel >= Gear.BarrExpSupLv)
            SuperOfBarrier(isSendPVP: true);
        return true;
    }

    public void OnFullBarrier()
    {
        if (!HasBarrier)
            return;
        if (BarrierVersion == Cloaks)
            EvadeFixedDuration(barrierDuration, EvadeType.Cloak);
        if (!Gear.barrActSupOnFull)
            return;
        var isDue = barrierLevel >= Gear.BarrActSupLv;
        Log.Info($"ON FULL BARRIER barVer {BarrierVersion}, barrierLevel {barrierLevel}, BarrActSupLv {Gear.BarrActSupLv}, check {isDue}");
        // The flag is kept by ship and shared with ShowBarrier, so each ship gets this super once,
        // whichever of the two starts it. A burst's super does not touch it.
        if (BarrierVersion != AlwaysFull || fullBarrSupTriggered || !isDue)
            return;
        Log.Info("FULL BARRIER SUPER");
        fullBarrSupTriggered = true;
        SuperOfBarrier(isSendPVP: false);
    }

    /// <summary>A stronger wave may be too much for it.</summary>
    public void CheckBarrierShutdown()
    {
        // The sound needs an effect that still emits. ShowBarrier stops a weak barrier's effect
        // silently, so if it comes first, nothing is heard here.
        if (!HasBarrier || BarrierVersion == Cloaks || fxBarrier is not { IsEmitting: true } || !LevelManager.instanceExists
            || barrierHp >= Battle.waveDamage)
            return;
        fxBarrier.Stop();
        SoundManager.Instance.PlaySoundFx(acBarrierShutdown);
    }

    public void UpdateBarrierUI() => queuedUpdateBarrierUI = true;

    public void OnNextWave() => queuedUpdateBarrierUI = true;

    static T[] Unread<T>(T mark)
    {
        var values = new T[GameManager.ShipCount];
        Array.Fill(values, mark);
        return values;
    }

    /// <summary>
    /// Versions 2 and 3 take the wave damage at the moment of the first read. The cache then holds
    /// it, so a stronger wave later can exceed the capacity.
    /// </summary>
    static float FullCapacity(int ship) => BarrierVersion switch
    {
        Cloaks => BattleGearManager.GetLevel(ship, BattleGearType.BAR) > 0 ? FullCloak : 0,
        2 or GrowsByKills => Battle.waveDamage,
        _ => BattleGearManager.GetCurrentStrength(ship, BattleGearType.BAR),
    };

    T Read<T>(T[] byShip, Func<int, T> read) where T : System.Numerics.INumber<T>
    {
        // Zero counts as read and is kept, such as the capacity of a ship without the gear; only a
        // negative mark causes a read.
        if (byShip[Ship] < T.Zero)
            byShip[Ship] = read(Ship);
        return byShip[Ship];
    }

    void SuperOfBarrier(bool isSendPVP)
    {
        // The setting is subtracted: a barrSupDur of 4 passes 6, and a larger one passes less.
        SuperPower(isSendPVP, SuperTime - Gear.barrSupDur, 0);
        if (UIGameplay.instance is { barrier: { fxSuper: { } effect } })
            effect.Play();
    }

    /// <summary>Brings the gauge and the look of the barrier up to date.</summary>
    void ShowBarrier()
    {
        if (!HasBarrier)
            return;
        var damage = Battle.waveDamage;
        if (UIGameplay.instance is { barrier: { } gauge })
            ShowOn(gauge, damage);
        if (BarrierVersion == Cloaks || fxBarrier == null)
            return;
        if (fxBarrier.IsEmitting)
        {
            if (barrierHp < damage)
                fxBarrier.Stop();
            return;
        }
        if (barrierTookHit || barrierHp <= 0 || barrierHp < damage)
            return;
        fxBarrier.Play();
        SoundManager.Instance.PlaySoundFx(acBarrierStart);
        // This is the way to the super when barrActSupOnFull is off: it starts once the barrier
        // can take a hit, even if it is not full. When the setting is on, OnFullBarrier decides
        // instead.
        if (fullBarrSupTriggered || Gear.barrActSupOnFull || barrierLevel < Gear.BarrActSupLv)
            return;
        fullBarrSupTriggered = true;
        SuperOfBarrier(isSendPVP: false);
    }

    void ShowOn(IGUIBarrier gauge, float damage)
    {
        if (barrierMaxHp <= 0 || GetBarRegenRate() <= 0)
        {
            gauge.Hide();
            return;
        }
        gauge.ShowShield(Tenths(barrierHp), Tenths(barrierMaxHp), barrierHp, barrierMaxHp);
        if (!LevelManager.instanceExists)
            return;
        gauge.ShowDamage(Tenths(damage), damage);
        gauge.ShowSign(barrierHp >= damage);

        // Measured against the original capacity and rounded down: of 300 points, 100 give 3, and
        // a capacity cut to 200 gives 6. Damage above the capacity gives more than 10.
        int Tenths(float points) => (int)(points * 10 / barrierFullMaxHp);
    }
}
