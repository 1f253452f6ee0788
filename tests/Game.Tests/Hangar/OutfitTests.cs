/*
 * Plays one long journey through the hangar with the real screens: open chests, build ships, level
 * a drone, fit items, seat pilots, save it as a set, kill the game, and fly. Own fills the store
 * first, Hangar then loads the scenes, and the helpers after it press buttons on the screens that
 * are open, so they work only in the Upgrade scene. Purse, Made and Worn take snapshots that are
 * compared across the restart. The steps build on one another, so their order matters.
 */
using static Torvane.TypeZarozedShip;

namespace Torvane;

/// <summary>All that a player fits out, screen after screen, until it flies with him.</summary>
public sealed class OutfitTests : IDisposable
{
    /// <summary>
    /// These numbers start at 1. ZarozedManager, the drone selection and the bonus types count from
    /// 0, hence the many "- 1" below.
    /// </summary>
    const int Ship = 1, Partner = 10, Merged = 15, Drone = 3;

    static readonly ExpertItemId[] items = [ExpertItemId.Amplifier, ExpertItemId.Deflector];

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A snapshot of what can be spent, to show that a restart neither gives back what was paid nor
    /// takes it twice.
    /// </summary>
    static (int Gold, int Crystals, int Pieces, int Tickets, int Chests) Purse =>
        (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl), ItemManager.GetPiece(), ItemManager.GetTicketMiniship(), ItemManager.GetEpicChest());

    static (bool Merged, int Golden, int Drone) Made =>
        (ItemManager.OwnsShip(Merged), ZarozedManager.GetZarozedShipLv(Ship - 1, GOLDEN), ItemManager.GetPowerMiniShip(Drone));

    /// <summary>
    /// An empty slot gives 0 here, so a player who wears nothing equals the default tuple.
    /// </summary>
    static (int Captain, int First, int Second, int Item, int Other) Worn =>
        (PilotManager.GetPilotUsing(), PilotManager.GetCoPilotUsing(1), PilotManager.GetCoPilotUsing(2),
            ExpertRank.Fitted(Ship, 1)?.id ?? 0, ExpertRank.Fitted(Ship, 2)?.id ?? 0);

    /// <summary>
    /// Writes the means for each later step straight into the store, before a scene is loaded. Rank
    /// 3 gives Ship the two slots that FitItems fills.
    /// </summary>
    static void Own()
    {
        Videos.UseUp();
        (string Key, int Value)[] stored =
        [
            (GAMESTATE.LEVEL, UIPresets.FirstLevel), (GAMESTATE.GOLD, 50_000), (GAMESTATE.CRYSTAl, 3000), (GAMESTATE.PIECE, 200), (GAMESTATE.TICKET, 50),
            (GAMESTATE.EXPERT_RANK_SHIP + Ship, 3), (GAMESTATE.SHIP_UNLOCK_EVOLVE + Ship, 2), (GAMESTATE.SHIP_UNLOCK_EVOLVE + Partner, 2),
            .. new[] { 1, 2, 3, Partner }.Select(static ship => (UpgradeWP.GetSpaceShipPrefsNew(ship), 1)),
        ];
        foreach (var (key, value) in stored)
            DecodeData.Set(key, value);
        ItemManager.SetMiniShip(Drone);
        ItemManager.AddEpicChest(2, CollectChest.Buy, "", TransactionSource.Chest);
        foreach (var item in items)
            Inventory.AddItem(new() { id = (int)item, name = "" }, ItemSource.Matrix);
        for (var pilot = 1; pilot <= 3; pilot++)
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        // One of each golden part, which is what the golden ship in MakeShips is built from.
        for (var part = 0; part < ZarozedManager.totalPart[Ship - 1]; part++)
            ZarozedManager.SetZarozedPart(Ship - 1, part, 1, TransactionSource.Chest, "", GOLDEN);
    }

    /// <summary>By way of the home screen, which signs the player in.</summary>
    void Hangar()
    {
        // The answering server must be in place before Home loads, because signing in starts
        // there.
        Web.Server = LocalWorld.Answer;
        game.Load("Home");
        // Uploading is allowed only once the profile has been dealt with, so this is the sign that
        // signing in is over.
        Assert.True(game.RunUntil(static () => UpdateProfileBehaviour.canUpload, 5));
        ZELPlugins.PopupManager.Instance.HideAllPopup(null); // what the home screen recommends
        game.Settle();
        game.Load("Upgrade");
        game.Run(0.3);
    }

    void WearSet(int slot)
    {
        UIPresets.Show();
        game.Press(UIPresets.Instance.items[slot].btnUse);
        game.PressBack();
    }

    void OpenChests()
    {
        UIChestController.Show();
        game.Press(UIChestController.Instance.main);
        // One press may close only what lies on top, such as a reward, so it is repeated until the
        // chest screen itself is gone.
        while (UIChestController.hasInstance)
            game.PressBack();
    }

    void MakeShips()
    {
        IconPickUpgrade.instance.HandClickSpaceship(Merged);
        game.Press(UIUpgradeShip.instance.craft.btnCraft);
        UIZarozed.Show(Ship - 1);
        game.Press(UIZarozed.Instance.main);
        // The golden ship is not there at once after the press. Leaving before its level reads 1
        // would cut the process short.
        Assert.True(game.RunUntil(static () => Made.Golden == 1, 10));
        while (UIZarozed.hasInstance)
            game.PressBack();
    }

    void LevelDrone()
    {
        UIUpgradeShip.instance.ClickTabMini();
        UIUpgradeShip.instance.ClickSelectMini(Drone - 1);
        game.Run(0.3);
        game.Press(UIMiniShip.instance.btnUpgradeTicket);
    }

    /// <summary>
    /// Each round picks a cell and presses the main button, which puts the item into the next free
    /// slot: Amplifier into 1, Deflector into 2.
    /// </summary>
    void FitItems()
    {
        IconPickUpgrade.instance.HandClickSpaceship(Ship);
        UIInventory.Show();
        for (var i = 0; i < items.Length; i++)
        {
            game.Press(UIInventory.Instance.cells[i]); // those that he has come first
            game.Press(UIInventory.Instance.main);
        }
        Assert.Equal(GameText.Text("txt_slot_x", items.Length), UIInventory.Instance.main.amount.Text); // where the last one is, not where the next one goes
        game.PressBack();
    }

    /// <summary>
    /// The first press makes pilot 1 captain. Each co-pilot's seat is then bought through the
    /// dialog before the next free pilot can be put into it, which gives 1, 2, 3.
    /// </summary>
    void SeatPilots()
    {
        UIPilotForce.Show();
        var page = UIPilotForce.Instance;
        game.Press(page.btnEquip);
        foreach (var seat in page.seats[..2])
        {
            game.Press(seat);
            game.Press(DialogConfirm.Instance.YesButton);
            game.Press(page.btnEquip);
        }
        game.PressBack();
    }

    [Fact]
    public void What_a_player_has_fitted_out_outlives_a_killed_game_and_flies_with_him()
    {
        Own();
        Hangar();
        WearSet(1); // the first one stays bare
        // Screens save the worn set when they close. With this off, what is kept must come from
        // OnClickSave below.
        UIPresets.isAutoSave = false;
        OpenChests();
        MakeShips();
        LevelDrone();
        FitItems();
        SeatPilots();
        UIPresets.Show();
        UIPresets.Instance.OnClickSave();
        game.PressBack();
        var (purse, made, worn) = (Purse, Made, Worn);
        Assert.Equal((true, 1, 1), made);
        Assert.Equal((1, 2, 3, (int)items[0], (int)items[1]), worn);
        // Putting on the bare set takes everything off, so that what is worn after the restart can
        // come only from set 1.
        WearSet(0);
        Assert.Equal(default, Worn);

        StoreFile.Finish(); // an earlier write
        // Changes made while a write was under way need another one. The steps let it begin and
        // the second Finish waits for it, so the killed game finds the latest state on disk.
        game.Step(2);
        StoreFile.Finish();
        game.Restart(isKilled: true);
        // Compared before Hangar signs in again, so the values come from the file alone.
        Assert.Equal((purse, made), (Purse, Made));
        Hangar();
        WearSet(1);
        Assert.Equal(worn, Worn);

        GameManager.levelScene = 1;
        UICustomItem.Show(false);
        game.Press(UICustomItem.Instance.btnStart);
        // OrNull is needed because the battle's manager does not exist until the level has loaded.
        Assert.True(game.RunUntil(static () => GameManager.Instance.OrNull() is { countMove: 2 }, 15));
        var (battle, ship) = (GameManager.Instance, Player.Instance);
        game.Run(0.5);
        Assert.Equal((0.04f, 0.03f), (battle.mod_Damage.total, battle.mod_Evasion.total));
        // Skill numbers start at 1 and pilotIndex at 0. A value above 0 shows that the skill of a
        // seated pilot is at work, co-pilots included.
        Assert.All(new[] { 1, 2, 3 }.SelectMany(static pilot => SOPilot.Of(pilot).SkillIds), static skill => Assert.True(PilotManager.pilotIndex[skill - 1] > 0));
        Assert.True(battle.ShotSlow > 0);

        // Both bonuses appear where the ship is, so it picks them up without moving. The drone
        // must come with the level bought in LevelDrone.
        PoolUtils.Spawn<BonusMiniController>("BonusMini", ship.Transform.Position).SetType(Drone - 1);
        PoolUtils.Spawn<BonusController>("Bonus", ship.Transform.Position).SetType(Partner - 1, false, -1);
        game.Run(0.5);
        Assert.Equal((Drone, 1), (battle.miniLeft, MiniShipManager.Drone(Drone).levelPower));
        // Picking up Partner while flying Ship turns the two into Merged, which is possible only
        // because that ship was crafted. Its type counts from 0, so 14 is expected.
        Assert.Equal(Merged - 1, PlayerController.Instance.typeBull);
    }
}
