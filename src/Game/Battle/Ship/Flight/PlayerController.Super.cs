/*
 * Runs the super power from its start to the effect of the equipped wing at its end.
 * CheckTimeSuper fixes the length in timeSuperFinal, and RunSuper adds each frame's time to
 * timesuper and compares the two. Once the length is reached the wings fade, and FadingTime later
 * EndSuper lets the wing act and clears the state. RemoveSuper takes a short cut by pushing
 * timesuper past that end. The fade and the phantom bonus are routines, halted before they are
 * started again so that two never overlap.
 */
namespace Torvane;

/// <summary>The super power: how long it lasts, how it fades, and what the super wing brings at its end.</summary>
public partial class PlayerController
{
    /// <summary>
    /// An index into PilotManager.pilotIndex, whose value there is added to the length in seconds.
    /// </summary>
    const int TimeTalent = 14;
    const float FadingTime = 2, FreezeTime = 6, PhantomTime = 30, PhantomDamage = 1.2f, Blink = 0.3f, AngelWingTime = 10, HalloweenWingDamage = 1.2f;

    public bool super;
    /// <summary>
    /// The first is the time gone by, the second the length without the fading.
    /// </summary>
    public float timesuper, timeSuperFinal;
    public float timeEndSuper = Player.SUPER_DURATION;              // as long as it lasts without bonuses
    public float dmgSuperWing = 1;              // what the equipped wing adds to the shots of a super power
    public float bullScaleSuper = 1.3f;

    /// <summary>The wings blink: it is about to end.</summary>
    public bool checkFade;

    Routine corFadeSuper;
    Routine phantom;

    /// <summary>Sets how long the super power that begins now lasts, and how hard it hits: each ship may wear a wing of its own.</summary>
    public void CheckTimeSuper(float fixedDur)
    {
        Log.Info("ACTIVATE SUPER CheckTimeSuper fixedDur " + fixedDur);
        timeEndSuper = ItemManager.indexSuperWing == SuperWings.Angel ? AngelWingTime : Player.SUPER_DURATION;
        dmgSuperWing = ItemManager.indexSuperWing == SuperWings.Halloween ? HalloweenWingDamage : 1;
        // A fixed length replaces all bonuses and leaves the one for SuperGirl unspent, but the
        // wing's damage above still counts. Zero or less means that the length is worked out.
        if (fixedDur > 0)
        {
            timeSuperFinal = fixedDur;
            return;
        }
        // An Angel wing with 3 stars and no other bonus gives 10 + 2 * 3 = 16 s.
        timeSuperFinal = timeEndSuper + (Battle != null ? Battle.talentSuperValue : 0) + PilotManager.pilotIndex[TimeTalent]
            + 2 * ItemManager.GetSuperWingStar(ItemManager.indexSuperWing);
        Log.Info("timeSuperFinal:" + timeSuperFinal);
        // The longer time is granted while countX2SuperTime is 0 and marked as used just below; 16
        // s would become 24 s.
        if (UIGameplay.Squad != PilotSquad.SuperGirl || Battle == null || Battle.countX2SuperTime != 0)
            return;
        timeSuperFinal *= 1.5f;
        Battle.countX2SuperTime = 1;
        Log.Info("x1.5 timeSuperFinal:" + timeSuperFinal);
    }

    public void FadeSuper()
    {
        StopFadeSuper();
        corFadeSuper = Run(CorFadeSuper());
    }

    public void StopFadeSuper()
    {
        checkFade = false;
        Halt(corFadeSuper);
    }

    /// <summary>Ends it in this frame, without fading.</summary>
    public void RemoveSuper()
    {
        if (!super)
            return;
        // Keeps RunSuper from starting a fade on the way out.
        checkFade = true;
        // RunSuper ends the power when timesuper is greater than the length plus 2, not equal to
        // it; with a length of 10 this sets 13 against 12.
        timesuper = timeSuperFinal + FadingTime + 1;
    }

    public void ActivePhantomSuperWings()
    {
        if (GetCurrentShipSkin() is not (3 or 5))
            return;
        // Without this an earlier run would take the bonus away before the new 30 seconds are
        // over.
        Halt(phantom);
        phantom = Run(WaidActivePhantom());
    }

    /// <summary>A pickup with another ship, most of the time the present one.</summary>
    public void ActiveTransformWings()
    {
        if (typeBull == Ship10 || !BattleMode.Current.May(ShipTrick.Change))
            return;
        var ship = typeBull + 1;
        Switch(player.shieldPulseIce_ps, true);
        // The bonus takes typeBull plus one, so 4 asks for 5; a result above 10 is replaced by a
        // draw from Rand.Range(8, 10).
        PoolUtils.Spawn<BonusController>("Bonus", default).SetType(ship > 10 ? Rand.Range(8, 10) : ship, false, -1);
    }

    void RunSuper()
    {
        if (!super)
            return;
        timesuper += Time.Delta;
        // Stands before the two tests below, so a trap ends the power in the same frame.
        if (TrapManager.instance is { trapCorruptSuper.activate: true })
            RemoveSuper();
        if (timesuper >= timeSuperFinal && !checkFade)
            FadeSuper();
        if (timesuper > timeSuperFinal + FadingTime)
            EndSuper();
    }

    void EndSuper()
    {
        // The wing acts while super is still true; moved below the next line, the calls in UseWing
        // would find it false.
        UseWing(ItemManager.indexSuperWing);
        super = false;
        if (typeBull == Ship10)
            player.SetLevelLaze10(false);
        if (PowerController.Instance != null)
            PowerController.Instance.UpdateText();
        // CheckTimeSuper does not touch this clock, so the next power relies on starting from the
        // 0 set here.
        timesuper = 0;
        player.ShowSuperWing(false, false);
        if (typeBull == Ship13)
            ActiveBlade13(false, levelBull);
        if (BattleMode.Current.SendsAttacks)
            PvPGameManager.localPlayerData?.AddCustomEvent(PvPPlayerData.CustomEventId.OnSuperExpire, "");
    }

    /// <summary>
    /// A wing without a case does nothing at the end; Angel and Halloween have had their effect in
    /// CheckTimeSuper.
    /// </summary>
    void UseWing(int wing)
    {
        switch (wing)
        {
            case SuperWings.Carnival:
                LevelBullUp(1);
                // The second level is given only where there are no rivals.
                if (!BattleMode.Current.HasRivals)
                    LevelBullUp(1);
                break;
            case SuperWings.Infinity:
                FreezeEnemies();
                break;
            case SuperWings.XFire:
                Burn();
                break;
            case SuperWings.Evolve or SuperWings.Mega:
                player.ActivateEvolve(false);
                break;
            case SuperWings.Phantom:
                ActivePhantomSuperWings();
                break;
            case SuperWings.Transform:
                ActiveTransformWings();
                break;
            case SuperWings.FireAndIce:
                FreezeEnemies();
                Burn();
                break;
            // While the golden wings' effect is active no case matches, and no shield is added.
            case SuperWings.Shield when player.goldenWingsEff == null || !player.goldenWingsEff.Active:
                player.ActiveShieldHawkWing();
                break;
            case SuperWings.EmberstarHawk:
                player.EndWeakenBossSize();
                break;
        }
    }

    void FreezeEnemies()
    {
        Switch(player.shieldPulseIce_ps, true);
        // Walks a copy, so the list may change while enemies are being frozen. Those without an
        // EnemyFly are left out.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            if (enemy.Get<EnemyFly>() is { } flight)
                flight.BeFrozen(FreezeTime);
    }

    void Burn()
    {
        if (player.fxBurningWing != null)
            PoolUtils.Spawn(player.fxBurningWing, default);
    }

    IEnumerator<Wait> CorFadeSuper()
    {
        checkFade = true;
        if (player.boosterFxCelestialBlessing is { } blessing && blessing.Host.Active)
        {
            blessing.Set("Out", true);
            // As long as FadingTime, so the effect can play out before the wing is hidden.
            yield return 2;
            player.ShowSuperWing(false, false);
        }
        else
            for (var i = 0; i < 2; i++)
            {
                player.ShowSuperWing(true, true);
                yield return Blink;
                player.ShowSuperWing(false, false);
                yield return Blink;
            }
        // Two blinks take 4 * 0.3 = 1.2 s, less than FadingTime, so clearing this lets RunSuper
        // start another round until the power ends.
        checkFade = false;
    }

    IEnumerator<Wait> WaidActivePhantom()
    {
        damageMult = PhantomDamage;
        if (player.fxUpgradeBullet != null)
            player.fxUpgradeBullet.SetActive(true);
        yield return PhantomTime;
        // Goes back to 1, not to the value from before, so another bonus held in damageMult would
        // be lost here.
        damageMult = 1;
    }
}
