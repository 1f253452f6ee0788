/*
 * Closes a battle against the world boss. Show picks the class for victory or defeat, and Make
 * lays out the canvas and fills the label and bar fields. OnBegin then books the damage, lets
 * Settle do its share, reports and saves, and starts the figures running. ClickHome asks how the
 * boss stands and loads the next scene from the answer.
 */
namespace Torvane;

/// <summary>How a battle against the world boss ends: its damage is added to the player's, reported, and shown.</summary>
public abstract class EndBossWorld : Component
{
    const float Width = 600;

    public Label txtTotalDame, txtTime, txtTotal;
    public ProgressBar prize;
    public MainButton Home;

    bool isLeaving;

    /// <summary>Puts the result over the battle.</summary>
    internal static void Show(bool isWon)
    {
        EndBossWorld end = isWon ? new UiWinBossWorld() : new UiLoseBossWorld();
        end.Make(isWon).Host.Place();
    }

    protected override void OnBegin()
    {
        // The damage is copied before the counter goes back to 0; the steps below work from the
        // copy.
        var damage = ItemManager.totalDameInTurn;
        ItemManager.totalDameInTurn = 0;
        // Has to be read before Add, for the bar starts from this value.
        var before = BossPrizes.Progress;
        BossPrizes.Add(damage);
        Settle(damage);
        // Without a user id nothing is sent; the answer to the report is ignored.
        if (!string.IsNullOrEmpty(GAMESTATE.user_id))
            PushDameUser.RequestDataBoss(new(GAMESTATE.user_id, GAMESTATE.name, GAMESTATE.bossWorld.id, (long)damage, (long)ItemManager.totalDameBossWorld, GAMESTATE.Us.offlineAvatar), static _ => { });
        WKEncryptedData.Save();

        Tweens.Drive(txtTotalDame, 0, damage, 1.2f, value => txtTotalDame.Text = Grouped((long)value)).With(Ease.OutCubic).Unscaled();
        txtTime.Text = TimeSpan.FromSeconds(TimeController.Instance.timebonus).ToString(@"m\:ss");
        txtTotal.Text = Grouped((long)ItemManager.totalDameBossWorld);
        // With a prize to claim the bar starts from 0, otherwise from the progress before this
        // battle, and Value then gives it the new end.
        prize.Jump(BossPrizes.CanClaim ? 0 : before);
        prize.Value = BossPrizes.Progress;
    }

    /// <summary>What only this end brings.</summary>
    protected abstract void Settle(float damage);

    /// <summary>Where the battle leads to is known when the service has said how the boss stands.</summary>
    public void ClickHome()
    {
        // Further presses are dropped while the answer is awaited.
        if (isLeaving)
            return;
        isLeaving = true;
        Home.Interactable = false;
        ReadDataBossWorld.RequestDataBoss(static isThere =>
        {
            // A boss that is there but dead still leads to BossWorldLoopy, with isBossWorld false;
            // without a boss it is Home.
            GAMESTATE.isBossWorld = isThere && !GAMESTATE.bossWorld.dead;
            WaitScene.LoadScene(isThere ? "BossWorldLoopy" : "Home");
        });
    }

    Canvas Make(bool isWon)
    {
        var frame = new PopupFrame(Text(isWon ? "popup_victory" : "popup_defeat"), Width, 460)
        {
            new Label(WorldBosses.Name, 34, Ink.Ice, Width - 60, 46) { LetterSpacing = 2 }.At(0, 142),
            new Row(14) { new Icon("target", 74), new Label("0", 76, Ink.Gold) { Outline = 4 }.Out(out txtTotalDame) }.At(0, 60),
            new Row(10) { new Icon("clock", 36), new Label("", 30, Ink.Ice).Out(out txtTime) }.At(0, -14),
            new Well(Width - 60, 132)
            {
                new Label(Text("txt_your_damage"), 24, Ink.Ice, 280, 34, Align.Left).Pin(0, 1).At(24, -18),
                new Label("", 30, Ink.Gold, 220, 40, Align.Right).Pin(1, 1).At(-24, -16).Out(out txtTotal),
                new ProgressBar(Width - 110, 0, Ink.Gold, 34).Pin(0.5f, 0).At(0, 24).Out(out prize),
            }.At(0, -118),
        };
        // The picture to change belongs to the title's parent, not to the title.
        if (!isWon)
            frame.title.Transform.Parent.Host.Get<Image>().Picture = Atlas.Load("ui/title", "defeat");
        return new("Result", order: 5, layer: SortingLayers.Of("ui"))
        {
            this,
            new Image(Picture.White, 1440, 2560, Ink.Deep.Fade(0.6f)) { TakesPresses = true },
            isWon ? new Rays(1150).At(0, 250) : null,
            frame.At(0, 110),
            isWon ? new Icon("trophy", 190).At(0, 486) : null,
            isWon ? new Confetti().At(0, 290) : null,
            new MainButton(Text("btn_next"), ClickHome, 460).At(0, -220).Out(out Home),
        };
    }
}
