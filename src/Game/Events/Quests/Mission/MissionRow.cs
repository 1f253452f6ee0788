/*
 * Draws one step of a mission line from the state in OnlineQuestManager. The constructor builds
 * the parts once, and Show fills them again for whatever line and step it is given, so the same
 * row serves all tabs. The row changes no progress itself: its two buttons only call the actions
 * it was built with.
 */
namespace Torvane;

/// <summary>A step of the torvane mission: what to do, how far it is, what it pays, and beside that what the pass adds.</summary>
public sealed class MissionRow : Tile
{
    public const float Width = 690, High = 122;

    const float Cell = 92;

    public Label text;
    public ProgressBar bar;
    public SmallButton claim, go;
    public Icon done;

    readonly Row gifts;

    MissionRow() { }

    public MissionRow(Action claimed, Action gone) : base(Width, High)
    {
        Add(new Label("", 24, width: 284, height: 62, align: Align.Left, wrap: true).Pin(0, 0.5f).At(20, 22).Out(out text));
        Add(new ProgressBar(284, height: 26, text: "").Pin(0, 0.5f).At(20, -34).Out(out bar));
        Add(new Row(10).At(74, 0).Out(out gifts));
        Add(new SmallButton(Text("btn_claim"), claimed, 150, "green", height: 68).Pin(1, 0.5f).At(-14, 0).Out(out claim));
        Add(new SmallButton(Text("btn_go"), gone, 150, height: 68).Pin(1, 0.5f).At(-14, 0).Out(out go));
        Add(new Icon("check", 50, Ink.Green).Pin(1, 0.5f).At(-64, 0).Out(out done));
    }

    public void Show(TypeBattleQuest type, int step)
    {
        // An earlier step can be ready again: once the pass is owned, its part of that step waits
        // until it is claimed.
        var (current, data, isReady) = (OnlineQuestManager.GetCurrentQuest(type), OnlineQuestManager.StepOf(type, step),
            OnlineQuestManager.IsReady(type, step));
        text.Text = Text("mission_" + (int)type, data.require);
        text.Tint = step < current ? Ink.Dim : Color.White;
        // Progress belongs to the whole line and runs past a step's goal, so 120 towards 100 is
        // shown as 100 of 100.
        bar.Count(Math.Min(OnlineQuestManager.GetProgress(type), data.require), data.require);
        bar.fill.Tint = OnlineQuestManager.GetProgress(type) >= data.require ? Ink.Green : Ink.Cyan;
        // These three share one place, and their conditions exclude each other. With step 2 in
        // play, step 0 shows the check or, for an unclaimed pass part, the claim button; step 3
        // shows none of them.
        claim.Host.SetActive(isReady);
        go.Host.SetActive(step == current && !isReady);
        done.Host.SetActive(step < current && !isReady);
        Chosen = isReady;
        // The loop ends only because each child leaves the row at once; a delayed removal would
        // keep the count above zero.
        while (gifts.Transform.Count > 0)
            gifts.Transform[0].Host.DestroyNow();
        // The step's own gift is claimed when the line has moved past it. The pass's part has its
        // own mark, since it may be taken later.
        gifts.Add(Gift(data.reward, step, step < current, isLocked: false));
        gifts.Add(Gift(OnlineQuestManager.RewardOfPass(type, step), step, OnlineQuestManager.IsPassClaimed(type, step), !OnlineQuestManager.HasPass));
        gifts.Rebuild();
    }

    /// <summary>What is claimed has its tick, and the pass its padlock; a ticket of the matrix hangs at the corner.</summary>
    static ItemCell Gift(PackItem item, int step, bool isClaimed, bool isLocked)
    {
        var cell = RewardLook.Cell(item.Kind, item.Amount, Cell);
        cell.Chosen = isClaimed;
        if (isLocked)
            cell.Add(new Icon("lock", 30, Ink.Gold).Pin(1, 1).At(8, 8));
        // Both cells can carry the ticket, because each part brings its own turn when it is
        // claimed.
        if (OnlineQuestManager.HasMatrixTurn(step) && !isClaimed)
            cell.Add(new Image(RewardLook.Of(TypeRewardAll.TICKET_MATRIX).Icon, 38, 38) { KeepAspect = true }.Pin(0, 1).At(-8, 8));
        return cell;
    }
}
