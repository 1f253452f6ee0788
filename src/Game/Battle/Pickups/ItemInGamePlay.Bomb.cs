namespace Torvane;

/// <summary>The bomb: it hurts all that is on the field, and makes the ship safe for a moment.</summary>
public partial class ItemInGamePlay
{
    const int BombPilot = 13, BombDamage = 1000, Explosions = 30, MostHits = 100;
    const float SafeAfterBomb = 2, LatestHit = 1, LatestExplosion = 1.5f, DragonfireDelay = 1;

    readonly List<Hit> hits = [];
    Routine corEndBomb;
    bool isSafeByBomb;

    /// <summary>One at a time: whoever presses twice has meant one, and a second dragonfire would put out the first.</summary>
    bool IsBombing => isSafeByBomb || dragonfireBomb.isOut;

    /// <summary>The dragonfire bomb begins without energy.</summary>
    public void InitBomb()
    {
        if (Weapon.bombType == BombType.Dragonfire)
            dragonfireBomb.energy = 0;
    }

    /// <summary>Answers whether it went off.</summary>
    /// <param name="isExpertBomberman">An item sets it off: it costs nothing.</param>
    public bool BoomClick(bool isExpertBomberman, bool forced)
    {
        if (!IsShipAlive || !forced && !isExpertBomberman && (bombUseCount < 1 || IsBombing))
            return false;
        var delay = 0f;
        if (!isExpertBomberman)
        {
            if (!TakeMatchTurn(PvpConfig.instance.dfBombCd))
                return false;
            bombUseCount--;
            SelectBomb();
            if (Weapon.bombType == BombType.Dragonfire)
                delay = DragonfireDelay;
        }
        Run(DropBomb(delay, isExpertBomberman));
        Report(BoosterType.Bomb, ItemManager.typeActiveBomb);
        return true;
    }

    /// <summary>The dragonfire bomb is launched from the ship.</summary>
    public void SelectBomb()
    {
        StopBombs();
        if (Weapon.bombType != BombType.Dragonfire)
            return;
        dragonfireBomb.Transform.Position = Player.Instance.Transform.Position;
        dragonfireBomb.Host.SetActive(true);
    }

    public void StopBombs()
    {
        dragonfireBomb.Stop();
        dragonfireBomb.Host.SetActive(false);
    }

    public void DealDamageInCircle(float x, float y, float radius, float damage)
    {
        Physics.OverlapCircle(new(x, y), radius, Weapon.maskCheck, hits, MostHits);
        foreach (var hit in hits)
            if (hit.Collider.InParents<Enemy>() is { } enemy)
                enemy.TakeDamageByLazer(damage, 0, DamageType._NONE, 1);
            else
                hit.Collider.InParents<Stone>()?.TakeDamageByLaser(damage, DamageType._NONE);
    }

    /// <summary>Bosses of many parts take it at once, all others within a second. A missing list means all that live.</summary>
    public void DealBombDamage(float bossDmgMult, List<WKBossController> bosses = null, List<Enemy> enemies = null, List<Stone> stones = null)
    {
        foreach (var boss in (bosses ?? WKBossController.instances).ToArray())
            boss.TakeDamageByBomb(GetBombDmgPercOnBoss() * bossDmgMult);
        // The routines run on their targets, so none reaches what has come in a target's place.
        foreach (var enemy in (enemies ?? GameManager.aliveEnemies).ToArray())
            if (enemy.Get<WKBaseModule>() == null)
                enemy.Run(Hurt(enemy, bossDmgMult));
        foreach (var stone in (stones ?? GameManager.aliveStones).ToArray())
            stone.Run(Hurt(stone));
    }

    /// <summary>What a bomb takes off a boss of one body, in percent: less of the strong ones.</summary>
    public float GetBombDmgPerc(float totalHp) => WithBonuses((int)MathF.Sqrt((int)(250000 / totalHp)) + 4);

    public float GetBombDmgPercOnBoss() => WithBonuses(GameplayConfig.instance.bombDMOB) * 100;

    static float WithBonuses(float share) =>
        share + share * GameManager.Instance.talentBombValue / 100 + share * PilotManager.pilotIndex[BombPilot] * 0.01f;

    IEnumerator<Wait> DropBomb(float delay, bool isExpert)
    {
        if (!isExpert)
        {
            if (IsSpent(bombUseCount, ItemManager.bombTryNow > 0))
                ItemManager.activeBoom = false;
            RefreshDisplay();
        }
        if (delay > 0)
            yield return delay;
        if (Weapon.psEBomb != null)
            Weapon.psEBomb.Stop();
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_BOMB, 1, 0, 1);
        if (CameraFollow.Instance != null)
            CameraFollow.Instance.ShakeCamera();
        UIRewardAll.Vibrate(1);
        if (isExpert || Weapon.bombType != BombType.Dragonfire)
        {
            PoolUtils.Spawn("BombBlast", Player.Instance.Transform.Position);
            for (var i = 0; i < Explosions; i++)
                Run(ExplodeSomewhere());
        }
        DealBombDamage(1);
        Halt(corEndBomb);
        corEndBomb = Run(EndBomb());
        if (isExpert)
            yield break;
        AchivermentManager.CountBoosterUse();
        isSafeByBomb = true;
        RefreshSafety();
        RefreshDisplay();
    }

    IEnumerator<Wait> EndBomb()
    {
        yield return SafeAfterBomb;
        isSafeByBomb = false;
        RefreshSafety();
    }

    static IEnumerator<Wait> ExplodeSomewhere()
    {
        yield return Rand.Looks.Range(0, LatestExplosion);
        GameManager.Instance.PlayOneShotExplosion("Explosion", new(Rand.Looks.Range(-3.4f, 3.4f), Rand.Looks.Range(-4, 6f)), false);
    }

    IEnumerator<Wait> Hurt(Enemy enemy, float bossDmgMult)
    {
        yield return Rand.Range(0, LatestHit);
        var percent = GetBombDmgPerc(enemy.maxHp) * bossDmgMult;
        Log.Info("BOMB DESTROY BOSS:" + percent);
        enemy.TakeDamageByLazer(BombDamage, percent, DamageType._NONE, 1);
    }

    static IEnumerator<Wait> Hurt(Stone stone)
    {
        yield return Rand.Range(0, LatestHit);
        stone.TakeDamageByLaser(BombDamage, DamageType._NONE);
    }
}
