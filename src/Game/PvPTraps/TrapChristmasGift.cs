/*
 * Lets three presents with different wings fall side by side and acts on the first that is caught.
 * Active deals the wings out and calls Drop on each GiftDrop, which then moves itself and checks
 * its distance to the ship on every physics step. Collect marks the shared trap as activated,
 * removes all presents and passes the wing on. The presents are built once, inactive, and used
 * again for each fall.
 */
namespace Torvane;

/// <summary>Presents that fall, each with the sign of an attack. The first that the ship catches strikes the other players.</summary>
public sealed class TrapChristmasGift : Component
{
    static readonly int[] randomPool = [6, 8, 14, 15, 16, 18, SuperWings.Lover, SuperWings.Summer, SuperWings.Liberty, SuperWings.Dragon, SuperWings.Turkey];
    static readonly float[] dropPos = [-2.4f, 0, 2.4f];

    public GiftDrop[] giftDrops = [];
    public bool activated;

    public void Active(bool bonus)
    {
        const float Above = 7.5f;
        activated = false;
        // A copy is shuffled, so the static pool keeps its order. The presents take the first
        // entries, which are all different; the pool must have at least as many entries as
        // dropPos.
        var wings = randomPool.ToList();
        wings.Shuffle();
        for (var i = 0; i < giftDrops.Length; i++)
            giftDrops[i].Drop(wings[i], new(dropPos[i], Above));
    }

    public void DespawnAll()
    {
        foreach (var gift in giftDrops)
            gift.Host.SetActive(false);
    }

    [Template("Traps/TrapChristmasGift")]
    static SceneObject Build()
    {
        var trap = new TrapChristmasGift { giftDrops = [.. dropPos.Select(static _ => GiftDrop.Build())] };
        // Collect reads owner without a check, so it must be set before a present can fall.
        foreach (var gift in trap.giftDrops)
            gift.owner = trap;
        return new("TrapChristmasGift") { trap, trap.giftDrops.Select(static gift => gift.Host) };
    }
}

public sealed class GiftDrop : Component
{
    /// <summary>
    /// The take distance is squared to match DistanceSquared: 0.6 means about 0.77 units.
    /// </summary>
    const float sqrTakeDistance = 0.6f, Gone = -10, Shielded = 6;

    enum BonusDrop { POWER, SHIELD, BOMB, GOLDEN_SHIP }

    public TrapChristmasGift owner;
    public SpriteRenderer wingsRenderer;

    /// <summary>Whose attack is in it.</summary>
    public int wingDrop;

    public void Drop(int wing, Vector2 at)
    {
        wingDrop = wing;
        // A wing without a registered attack gets the plain gift picture.
        wingsRenderer.Picture = Atlas.Load("rivals/attacks/" + (PvpAttack.Of(PvpAttackType.Wing, wing)?.Picture ?? "gift"));
        Transform.Position = at;
        Host.SetActive(true);
    }

    protected override void OnPhysicsStep()
    {
        // fallSpd is a distance per physics step, not per second. At 0.05, the 17.5 units from 7.5
        // down to -10 would take 350 steps.
        Transform.Position -= new Vector2(0, PvpConfig.instance.fallSpd);
        if (Transform.Position.Y <= Gone)
            Host.SetActive(false);
        else if (Player.Instance is { isDie: false } ship && Vector2.DistanceSquared(ship.Transform.Position, Transform.Position) <= sqrTakeDistance)
            Collect();
    }

    void Collect()
    {
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_COIN);
        // Read before the flag is set, so that if two presents are caught before either is gone,
        // only one of them counts.
        var isFirst = !owner.activated;
        owner.activated = true;
        owner.DespawnAll();
        if (!isFirst)
            return;
        // In a match the wing's number goes out as an event of the local player. Outside one, the
        // wing is activated here, and only while the Christmas wing is being tried.
        if (GameManager.Instance is PvPGameManager)
            PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnGWActivate, $"{wingDrop}");
        else if (ItemManager.wingTryNow == SuperWings.Christmas)
            TrapManager.instance.ActivateWing(wingDrop, true);
        // The bonus comes on top of the wing, for two ships and only in the costume. The index
        // drawn is cast to BonusDrop, so bnsRates must follow the order of that enum: index 1 is
        // SHIELD.
        if (PlayerController.Instance.typeBull is Ship10 or Ship15 && Player.Instance.IsEquippedCostume(PlayerController.Instance.typeBull + 1, ShipCostume.CHRISTMAS24, true))
            TakeBonus((BonusDrop)Utilities.WheelRandom(PvpConfig.instance.bnsRates));
    }

    static void TakeBonus(BonusDrop bonus)
    {
        switch (bonus)
        {
            case BonusDrop.POWER:
                PlayerController.Instance.LevelBullUp(1);
                break;
            case BonusDrop.SHIELD:
                Player.Instance.ActiveChickenWingShield(Shielded);
                break;
            case BonusDrop.BOMB:
                ItemInGamePlay.Instance.BoomClick(false, true);
                break;
            case BonusDrop.GOLDEN_SHIP:
                UIGameplay.instance?.ForceGoldenShip();
                break;
        }
    }

    public static GiftDrop Build()
    {
        var gift = new GiftDrop { wingsRenderer = new("rivals/attacks/gift") { Size = new(0.6f), Order = 12 } };
        // The object needs no variable, since it is reached through gift.Host. It stays inactive
        // until Drop.
        _ = new SceneObject("Gift", active: false)
        {
            gift,
            new SpriteRenderer("rivals/traps/present") { Size = new(1.1f, 1.15f), Order = 11 },
            new SceneObject("Wing", at: new(0, 0.95f)) { gift.wingsRenderer },
        };
        return gift;
    }
}
