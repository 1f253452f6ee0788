namespace Torvane;

/// <summary>Health that comes from outside: from a server that many players hurt the boss through, from a level, or from a bomb.</summary>
public partial class WKBossController
{
    /// <summary>The clan's boss: its full health, and what each of its parts has left.</summary>
    public void Multi_SetBossHP(long totalHP, long[] currentHP)
    {
        Log.Info("SET BOSS TOTAL HP: " + totalHP);
        maxHp = hp = totalHP;
        DistributeHealth(false, true);
        var hasDead = false;
        for (var i = 0; i < childModules.Length && i < currentHP.Length; i++)
        {
            var part = childModules[i];
            Log.Info($"SET BOSS PART HP: {part.Host.Name}: {currentHP[i]}");
            part.parentModule = this;
            part.health = currentHP[i];
            part.damageTaken = 0;
            hasDead |= part.hp <= 0;
        }
        if (hasDead)
            WKCoroutineHost.StartCor(BuryLater());
        isMultiHpSet = true;
    }

    public long[] Multi_GetDamageTaken() => Array.ConvertAll(childModules, static part => (long)part.damageTaken);

    public long[] Multi_GetBossHP() => Array.ConvertAll(childModules, static part => (long)part.hp);

    public void Multi_SetBossData(WKBossData bData)
    {
        maxHp = hp = bData.totalHP;
        DistributeHealth(false, false);
        foreach (var record in bData.moduleDatas)
            if (allModules.TryGetValue(record.id, out var module))
                module.Multi_SetModuleData(record);
        isMultiHpSet = true;
    }

    /// <summary>The world's boss. Parts of the phases that make it angry have as much left as the whole; all others are full.</summary>
    public void SetHP_BossWorld(float currentHP, float totalHP)
    {
        if (currentHP <= 0 && totalHP <= 0)
            return;
        Log.Info($"<color=red>SetHP_BossWorld {currentHP} {totalHP}</color>");
        if (totalHP > 0)
            ShareOut(totalHP);
        if (currentHP > -1)
        {
            hp = currentHP;
            WearPartsDown(currentHP / totalHP);
        }
        isMultiHpSet = true;
    }

    /// <summary>Takes the shares of the parts from their present health.</summary>
    public void DebugSetHealthShare()
    {
        var total = childModules.Sum(static part => part.hp);
        Log.Info("HEALTH SHARE: TOTAL HP: " + total);
        foreach (var part in childModules)
        {
            part.parentHealthShare = part.hp / total;
            Log.Info($"{part.Host.Name}: {part.parentHealthShare:0.000}");
        }
        hp = maxHp = total;
    }

    public void ForceDistributeHealth() => DistributeHealth(true, false);

    public override void SetHp(float val)
    {
        base.SetHp(modulesCanDie ? val * hpMult : val);
        DistributeHealth(false, false);
        isMultiHpSet = true;
    }

    /// <summary>Spreads the damage over the parts that are alive.</summary>
    /// <param name="totalHpPercent">Of the whole boss's full health; of the world's boss it takes only as much as of one that the player fights alone.</param>
    public void TakeDamageByBomb(float totalHpPercent)
    {
        if (hp <= 0 || !Host.Active || isDead || !enableDamage)
            return;
        var living = Array.FindAll(childModules, static part => part.Host.Active && part.hp > 0 && !part.isDead);
        if (living.Length == 0)
            return;
        var whole = BossWorld ? Math.Min(maxHp, DifficultyCurve.Of(ItemManager.PlayerLevel).Boss) : maxHp;
        var damage = whole * totalHpPercent / 100 / living.Length;
        foreach (var part in living)
            part.TakeDamageByLazer(damage, 0, DamageType.Explosion, 1);
    }

    void ShareOut(float totalHP)
    {
        maxHp = hp = totalHP;
        isMaxHPInitted = true;
        var shares = childModules.Where(static part => !part.isMaxHPFixed).Sum(static part => part.parentHealthShare);
        foreach (var part in childModules)
        {
            if (part.isMaxHPFixed)
                continue;
            part.maxHp = part.hp = totalHP * part.parentHealthShare / shares;
            part.isMaxHPInitted = true;
        }
        DebugSetHealthShare();
    }

    /// <summary>Parts that only fall together have all lost the same.</summary>
    void WearPartsDown(float share)
    {
        if (!modulesCanDie)
        {
            foreach (var part in childModules)
                part.hp = part.maxHp * share;
            return;
        }
        for (var phase = 0; phase < phaseObjects.Count; phase++)
            if (phase < phaseAngry.Length && phaseAngry[phase])
                foreach (var module in phaseObjects[phase])
                {
                    module.hp = module.maxHp * Math.Clamp(share * Rand.Range(0.9f, 1.1f), 0, 1);
                    if (module.healthBar != null)
                        module.UpdateHealthBar();
                    Log.Info($">> Set M hp {module.Host.Name} {module.hp}");
                }
    }

    IEnumerator<Wait> BuryLater()
    {
        yield return Wait.Frame;
        foreach (var part in childModules)
            if (part != null && part.hp <= 0)
                part.Die();
    }
}
