/*
 * Lays out the scene "BossWorldLoopy". Build makes one GameManagerBossWord, and the helpers write
 * bars, labels and buttons into its fields through Out; OnBegin, ShowPrize and ShowTurns fill them
 * with values later. A control that those methods use must be handed out here, or its field stays
 * null.
 */
namespace Torvane;

public sealed partial class GameManagerBossWord
{
    const float Width = 660;

    [Scene("BossWorldLoopy")]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new GameManagerBossWord();
        var board = new IconButton("trophy", ui.ShowLeadBoard, 72);
        yield return new Canvas("World boss")
        {
            new PlacePage(Place.Modes, "tab_solo", Text("btn_bossworld"), board, "red-space")
            {
                Beast().At(0, 206),
                new ProgressBar(Width, 0, Ink.Danger, 40, "") { new Icon("skull", 62).Pin(0, 0.5f).At(-12, 2) }.At(0, -68).Out(out ui.health),
                Damage(ui).At(0, -206),
                Fight(ui).At(0, -416).Out(out ui.fight),
                Fallen().At(0, -416).Out(out ui.fallen),
            },
        }.Host;
        // Comes after the canvas: the page is built in full by now, so ui has its controls when it
        // is handed over.
        yield return new("Screen") { ui, new BossWorldNotice() };
        yield return new("Back") { new EventBackButton { type = EventBackButton.WorldBossHome } };
    }

    /// <summary>The boss, and all who fight it.</summary>
    static Sheet Beast()
    {
        // Made ahead of the sheet, so that the label below can go into its txtUser; as a part of
        // the sheet it then keeps that label up to date.
        var pilots = new UserActiveBossWorld();
        return new Sheet("Beast")
        {
            pilots,
            new Rays(620, Ink.Danger).At(0, 10),
            Portrait.OfBoss(WorldBosses.Slot, 600, 380).At(0, 14),
            new Label(WorldBosses.Name, 44, Color.White, Width, 60) { LetterSpacing = 3, Outline = 4, OutlineColor = Color.Hex("#65072A") }.Pin(0.5f, 1)
                .At(0, 26),
            new Row(8) { new Icon("friends", 34), new Label("", 24, Ink.Ice) { Outline = 2.5f }.Out(out pilots.txtUser) }.Pin(0, 0).At(0, 0),
            new CountdownPill("", 200) { Left = static () => BossWorldHomeController.Left }.Pin(1, 0).At(0, -6),
        }.Sized(Width, 450);
    }

    /// <summary>
    /// ShowPrize hides the prize cell once the last prize is claimed, and shows btnClaim only while
    /// there is something to claim.
    /// </summary>
    static Well Damage(GameManagerBossWord ui) => new(Width, 180)
    {
        new ItemCell("gold", "", size: 136, clicked: ui.OpenListReward).Pin(0, 0.5f).At(22, 0).Out(out ui.prize),
        new Label(Text("txt_your_damage"), 24, Ink.Ice, 440, 34, Align.Left).Pin(0, 1).At(182, -20),
        new Label("", 46, Ink.Gold, 300, 58, Align.Left).Pin(0, 1).At(182, -52).Out(out ui.txtDamage),
        new ProgressBar(452, 0, Ink.Gold, 34, "").Pin(0, 0).At(182, 22).Out(out ui.prizeBar),
        new SmallButton(Text("btn_claim"), ui.ClaimReward, 170, "green", height: 72).Pin(1, 1).At(-24, -18).OnEnter().Breathing().Out(out ui.btnClaim),
    };

    /// <summary>
    /// ShowTurns switches between btnFight, while a turn is left, and btnGold, when none is; true
    /// stands for a turn the player has, false for one paid with gold.
    /// </summary>
    static Sheet Fight(GameManagerBossWord ui) => new Sheet("Fight")
    {
        new Row(14)
        {
            new Icon("ship", 44), new Label("", 30).Out(out ui.txtTurns), new Label("", 24, Ink.Dim).Out(out ui.txtNextTurn),
        }.Pin(0.5f, 1).At(0, 0),
        new Row(16)
        {
            new MainButton(Text("btn_fight"), () => ui.ShowGame(true), 460, 112, "swords").OnEnter().Out(out ui.btnFight),
            new PriceButton(Text("btn_fight"), () => ui.ShowGame(false), 384, 118, "gold").Out(out ui.btnGold),
            new SideButton(Text("btn_free"), ui.FreeTurnByVideo, 230, 112, RewardVideo.Sign).Out(out ui.btnVideo),
        }.Pin(0.5f, 0).At(0, 0),
    }.Sized(Width, 190);

    /// <summary>
    /// Has the size and place of Fight, as OnBegin shows just one of the two: this one when the
    /// boss is dead or isBossWorld is false.
    /// </summary>
    static Column Fallen() => new(10, Width, 190)
    {
        new Label(Text("txt_boss_fallen"), 40, Ink.Gold, Width, 54) { Outline = 3 },
        new Label(Text("txt_boss_fallen_more"), 26, Ink.Ice, 560, 80, wrap: true),
    };
}
