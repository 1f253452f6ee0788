/*
 * Gives developers a list of named actions that change a running battle. Tests pairs each name
 * with what it does: some entries use the methods below or those of the trials, others go straight
 * to the player, the game manager or the traps. They act on the live objects, so they need a
 * battle with a ship in it.
 */
namespace Torvane;

// For developers: what they may change in the midst of a battle.
public partial class UIGameplay
{
    const int LastShip = 13;

    static readonly Vector2 top = new(0, 8);

    (string, Action)[] Tests =>
    [
        ("Next ship", ClickChangeShip),
        ("Next skin", static () =>
        {
            // GetTypeShip counts from 0, while the lookup of the skin takes ships from 1. After
            // the last skin comes skin 0 again.
            var ship = Player.Instance.GetTypeShip() + 1;
            Player.Instance.SetShipSkin((ItemManager.GetSpaceshipSkinIndex(ship) + 1) % ShipSkinTemplates.Skins);
        }),
        ("A gun", ClickCheatGun),
        ("A bomb", ClickCheatBomb),
        ("Power-ups", DropPower),
        ("The super power", Drop1Super),
        ("The ship of an event", static () =>
        {
            // Steps through 1, 2, 3 and back to 1; a 0 becomes 1.
            DecodeData.Set("EventShipLevel", DecodeData.Get("EventShipLevel") % 3 + 1);
            Player.Instance.LoadEventShip();
        }),
        ("Nothing hits the ship", BoxEnable),
        ("Try everything", EnableAllTryButtons),
        ("A life of an endless run", static () => Player.Instance.DieInEndless()),
        ("The end of the safe moment", static () => Player.Instance.EndLife2()),
        ("The slow motion of ship 15", static () => GameManager.Instance.ActivateS15SlowMotion()),
        ("The shield of ship 10", static () => Player.Instance.DebugActivateShip10ShieldBuff()),
        ("The weapon thaws in a second", static () => PlayerController.Instance.Run(PlayerController.Instance.WaitHideFrozen(1))),
        ("Log what the ship keeps ready", static () => Player.Instance.DebugListObjsToPool()),
        ("A whirlpool", static () => Traps.Trap<TrapWhirpool>().Activate()),
        ("Poison from the middle", static () => Traps.trapPoisonBull.Active(0, 0)),
        ("A shield of hearts less", static () => Traps.trapAngelHeart.OnShieldDown()),
        ("100 offers after a victory", TestInapp),
    ];

    static TrapManager Traps
    {
        // InitInstance goes first, as it does for the try buttons, so that an entry need not rely
        // on the battle having set up its traps.
        get
        {
            TrapManager.InitInstance();
            return TrapManager.instance;
        }
    }

    public void ClickChangeShip()
    {
        // Ships count from 0 here, so there are LastShip + 1 of them: after 5 comes 6, and after
        // 13 comes (13 + 1) % 14 = 0.
        var next = (PlayerController.Instance.typeBull + 1) % (LastShip + 1);
        PlayerController.Instance.UpdateLevelBull(next, false);
        Player.Instance.ChangePlayer(next);
    }

    public void ClickCheatGun() => PoolUtils.Spawn("BonusGun10", top);

    /// <summary>No hazard is left in this battle, nor comes with its next waves.</summary>
    public bool isDestroySpawn;

    public void ClickCheatBomb() => PoolUtils.Spawn("BonusBomb", top);

    /// <summary>
    /// Passes on the opposite of the collider's present state, which makes the entry a switch.
    /// </summary>
    public void BoxEnable() => Player.Instance.SetHtc(!Player.Instance.col2D.On);

    /// <summary>Without a drone on trial it is the first one.</summary>
    public void EnableAllTryButtons()
    {
        // TryButtons sets all six fields together, so this one stands for the rest. The check
        // keeps a second click, or a battle that is a trial anyway, from adding another column.
        if (btnTryEvolve == null)
            Host.Add(TryButtons().Host);
        // ClickTryDroneSkill reads the skin at drone - 1, and a 0 would lead it to index -1. A
        // drone already on trial, say 3, stays.
        ItemManager.miniShipTryNow = Math.Max(1, ItemManager.miniShipTryNow);
        foreach (var button in new[] { btnTryEvolve, btnTrySkill, btnTryAugment, btnTryWings, btnTryDroneSkill, btnTryCostumeSkill })
            button.Host.SetActive(true);
    }

    /// <summary>
    /// Both stored values are written once, before the loop, so each later call meets whatever the
    /// earlier ones left behind.
    /// </summary>
    public void TestInapp()
    {
        const int Times = 100, Subscription = 2;
        WKEncryptedData.SetInt("Pass3Days", 1);
        ItemManager.SetCountShowSub((int)ClientSubscriptionManager.showSubscription, 0);
        for (var i = 0; i < Times; i++)
            CheckShowInapp(Subscription, false);
    }
}
