using System.Globalization;

namespace Torvane;

/// <summary>What the attacks of other players do on this field. Whoever builds another brings it along with its mark.</summary>
public partial class TrapManager
{
    const float EnemyChange = 5;

    /// <summary>Sets off what a wing sends.</summary>
    /// <param name="isOpponent">Else it is the player's own, or his mate's.</param>
    public void ActivateWing(int wing, bool isOpponent)
    {
        if (isOpponent)
            PvpAttack.Of(PvpAttackType.Wing, wing)?.Strike(0);
    }

    /// <summary>What the wing does, seen on the own field. Two of them help their owner first.</summary>
    public void ActivateWingAttackDemo(int wingIndex)
    {
        if (wingIndex == SuperWings.Christmas)
            trapChristmasGift.Active(false);
        else if (wingIndex == SuperWings.Heart)
            trapAngelHeart.ActivateMain();
        else
            ActivateWing(wingIndex, true);
    }

    public void TryWing(int wing) => ActivateWingAttackDemo(wing);

    /// <summary>Uses the skill of an opponent's ship on the player's own, whatever would keep it off.</summary>
    public void ForceActivateOppSkill(int ship, int skin, int evolveLevel, int expertSkill, int skinLevel) =>
        PvpAttack.OfShip(ship, skin, expertSkill)?.Strike(PvpAttack.FamilyOf(skin, expertSkill) == 7 ? skinLevel : evolveLevel);

    /// <summary>One that says not how strong it is does nothing.</summary>
    public void ActivateBoosterAttack(BoosterType boosterType, int boosterIndex, bool isOpponent, params float[] parameters)
    {
        if ((boosterType, boosterIndex) == (BoosterType.Support, 0))
            Trap<WKTrapPvpCelestialBlessing>().Activate(isOpponent);
        else if (parameters.Length > 0)
            PvpAttack.OfBooster(boosterType, boosterIndex)?.Strike((int)parameters[0]);
    }

    /// <summary>What a costume of the ship does to an opponent.</summary>
    /// <param name="isTest">On the player's own field, to be seen.</param>
    public void ActivateCostumeAttack(int costume, bool isTest) => PvpAttack.OfCostume(costume)?.Strike(isTest ? 1 : 0);

    /// <summary>Plays an attack that was thrown back. One that is not whole does nothing.</summary>
    public void ReflectAttack(PvpAttackType type, string param)
    {
        List<int> numbers = [];
        foreach (var part in (param ?? "").Split(PvPPlayerData.CUSTOM_EVENT_SEP_2))
            if (float.TryParse(part, CultureInfo.InvariantCulture, out var number))
                numbers.Add((int)number);
            else
                return;
        PlayAttack(type, [.. numbers]);
    }

    public void PlayAttack(PvpAttackType type, int[] numbers)
    {
        switch (type, numbers.Length)
        {
            case (PvpAttackType.Ship, >= 5):
                ForceActivateOppSkill(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4]);
                break;
            case (PvpAttackType.Drone, >= 3):
                ActiveSkillDrone(numbers[0], true, numbers[1], numbers[2]);
                break;
            case (PvpAttackType.Wing, 1):
                (GameManager.Instance as PvPGameManager)?.ForcePVPSuperWingEventStart(-1, numbers[0], true);
                break;
            case (PvpAttackType.Booster, 4):
                ActivateBoosterAttack((BoosterType)numbers[0], numbers[1], numbers[2] > 0, numbers[3]);
                break;
        }
    }

    // For a while the enemies of the field may change. Each of them looks for itself.

    public void ActiveFrozen() => Run(Change(static (traps, isOn) => (traps.isFrozen, traps.countEnemyFrozen) = (isOn, 0)));

    public void ActiveShield(int maxShield)
    {
        maxEnemyShield = maxShield;
        Run(Change(static (traps, isOn) => (traps.isShield, traps.countEnemyShield) = (isOn, 0)));
    }

    public void ActiveBombBullet() => Run(Change(static (traps, isOn) => (traps.isBombBullet, traps.countEnemyBomb) = (isOn, 0)));

    IEnumerator<Wait> Change(Action<TrapManager, bool> change)
    {
        change(this, true);
        yield return EnemyChange;
        change(this, false);
    }

    // The wings

    [Attacks(PvpAttackType.Wing, 6)] static PvpAttack FewShields() => new("shield", "txt_attack_shield", static _ => instance.ActiveShield(5)) { Sound = "ShieldStart1" };
    [Attacks(PvpAttackType.Wing, 14)] static PvpAttack ManyShields() => new("shield", "txt_attack_shield", static _ => instance.ActiveShield(8)) { Sound = "ShieldStart1" };
    [Attacks(PvpAttackType.Wing, 8), Attacks(PvpAttackType.Wing, 15)]
    static PvpAttack Bombs() => new("bombs", "txt_attack_bombs", static _ => instance.ActiveBombBullet()) { Sound = "Lock On" };
    [Attacks(PvpAttackType.Wing, 16)] static PvpAttack DarkMist() => new("dark-mist", "txt_attack_darkmist", static _ => instance.trapDarkMist.Active()) { Sound = "Cloak" };
    [Attacks(PvpAttackType.Wing, 18)] static PvpAttack MoreEnemies() => new("enemy-spawn", "txt_attack_enemyspawn", static _ => instance.trapEnemySpawn.Active()) { Sound = "Warp In" };

    // The ships' first look that attacks

    [Attacks(PvpAttackType.Ship, 2, Skin = 3)] static PvpAttack Blasts() => new("explosion", "txt_attack_explose", static _ => instance.trapExplose.Active());
    [Attacks(PvpAttackType.Ship, 3, Skin = 3)] static PvpAttack Rockets() => new("rocket", "txt_attack_rocket", static _ => instance.trapRocket.Active(0)) { Sound = "MissileLaunch1" };
    [Attacks(PvpAttackType.Ship, 4, Skin = 3)] static PvpAttack Gifts() => new("gift", "txt_attack_gift", static _ => instance.trapGift.Active(3)) { Sound = "Bounce" };
    [Attacks(PvpAttackType.Ship, 5, Skin = 3)] static PvpAttack Poison() => new("poison", "txt_attack_poison", static _ => instance.trapPoison.Active()) { Sound = "Infect" };
    [Attacks(PvpAttackType.Ship, 6, Skin = 3)] static PvpAttack Walls() => new("wall", "txt_attack_wall", static _ => instance.trapWall.Active());
    [Attacks(PvpAttackType.Ship, 7, Skin = 3)] static PvpAttack Frozen() => new("frozen", "txt_attack_frozen", static _ => instance.ActiveFrozen());
    [Attacks(PvpAttackType.Ship, 8, Skin = 3)] static PvpAttack Totems() => new("totem", "txt_attack_totem", static _ => instance.trapTotem.Active(3)) { Sound = "Toll" };
    [Attacks(PvpAttackType.Ship, 9, Skin = 3)] static PvpAttack Lasers() => new("laser", "txt_attack_laser", static _ => instance.trapLaser.Active(2));
    [Attacks(PvpAttackType.Ship, 10, Skin = 3)] static PvpAttack Ghosts() => new("ghost", "txt_attack_ghost", static _ => instance.trapGhost.Active(2)) { Sound = "Run Whisper" };

    [Attacks(PvpAttackType.Ship, 11, Skin = 3)]
    static PvpAttack RocketsAndFrost() => new("rocket", "txt_attack_rocket", static _ =>
    {
        instance.trapRocket.Active(6);
        instance.ActiveFrozen();
    })
    { Sound = "MissileLaunch1" };

    [Attacks(PvpAttackType.Ship, 12, Skin = 3)]
    static PvpAttack BlastsAndTotems() => new("explosion", "txt_attack_explose", static _ =>
    {
        instance.trapExplose.Active();
        instance.trapTotem.Active(3);
    });

    [Attacks(PvpAttackType.Ship, 13, Skin = 3)]
    static PvpAttack GiftsAndWalls() => new("gift", "txt_attack_gift", static _ =>
    {
        instance.trapGift.Active(3);
        instance.trapWall.Active();
    })
    { Sound = "Bounce" };
}
