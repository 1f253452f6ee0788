/*
 * Shows how far the player has come in endless mode and what each stage gives. Build makes the
 * sheet and leaves its labels, bar and reward cells in the component's fields; CheckProgress then
 * refills them from EndlessLevelGenerator each time the component is enabled. The saved milestone
 * counts stages from 1 while the cells are indexed from 0, and locks, claims and the chosen cell
 * all rest on that shift.
 */
namespace Torvane;

/// <summary>The endless mode on the campaign screen: the stage that the player flies for, how far he has come in it, and what each stage gives.</summary>
public sealed class UIEndlessManager : Component
{
    const int Columns = 4;
    /// <summary>
    /// The height of a cell plus the gap of the grid in Build, 192 + 12; OnBegin scrolls to the
    /// wrong place if only one of them changes.
    /// </summary>
    const float RowHeight = 204;

    public Label txtCurrentStage, endlessPoint;
    public ProgressBar progress;
    public ItemRewardEndless[] itemReward = [];
    public ScrollView rectScrollReward;

    public static Sheet Build(UIChooseLevel ui)
    {
        var board = new UIEndlessManager();
        var stages = new Grid(new(148, 192), 12, Columns);
        // The generator is asked by index from 0, the cell is given the stage number from 1.
        board.itemReward = [.. Enumerable.Range(0, EndlessStage.All.Length).Select(static stage =>
        {
            var reward = EndlessLevelGenerator.GetRewardInfo(stage);
            return new ItemRewardEndless(stage + 1, reward.Kind, reward.quality);
        })];
        foreach (var stage in board.itemReward)
            stages.Add(stage);
        return new Sheet("Endless")
        {
            board,
            new Rays(560, Ink.Cyan).At(-222, 238),
            new Icon("map/endless", 200).At(-222, 238),
            new Label("", 54, width: 330, height: 70, align: Align.Left).At(60, 292).Out(out board.txtCurrentStage),
            new Label("", 25, Ink.Gold, 330, 36, Align.Left).At(60, 242).Out(out board.endlessPoint),
            new Label(Text("msg_in_this_mode_earn_gold"), 23, Ink.Ice, 330, 64, Align.Left, wrap: true).At(60, 188),
            new ProgressBar(520, 0, Ink.Cyan, 40, " ").At(-60, 126).Out(out board.progress),
            new IconButton("trophy", ControllerEndLess.Show, 84).At(280, 126),
            new Panel(680, 424) { new ScrollView(640, 396, layout: stages).Out(out board.rectScrollReward) }.At(0, -136),
            new MainButton(Text("btn_play"), width: 420).At(0, -416).Out(out ui.btnPlayEndless),
        }.Hidden();
    }

    protected override void OnEnabled() => CheckProgress();

    /// <summary>
    /// Whole division turns the stage into its row: stage 7 gives 6 / 4 = 1, so the view glides to
    /// 204.
    /// </summary>
    protected override void OnBegin() =>
        rectScrollReward.GlideTo(new Vector2(0, (EndlessLevelGenerator.GetSaveMileStone - 1) / Columns * RowHeight));

    public void CheckProgress()
    {
        // Must come before the milestone is read, so that the figures below show what it leaves
        // behind.
        EndlessLevelGenerator.ReopenLast();
        var current = EndlessLevelGenerator.GetSaveMileStone;
        txtCurrentStage.Text = Text("txt_stage_x", current);
        endlessPoint.Text = Text(() => $"{Text("txt_endless_points")} {Grouped(EndlessLevelGenerator.GetTotalPoints(current))}");
        progress.Jump(EndlessLevelGenerator.GetStageProgress(current));
        progress.text.Text = Text("txt_waves_beaten_x", $"{EndlessLevelGenerator.GetHighestWave()}/{EndlessLevelGenerator.GetTargetMileStone(current)}");
        for (var i = 0; i < itemReward.Length; i++)
        {
            // With current at 3, cells 0 and 1 are claimed, cell 2 is chosen, and those from 3 on
            // are locked.
            itemReward[i].SetInfo(isLock: i + 1 > current);
            itemReward[i].iconClaimed.Host.SetActive(i + 1 < current);
            itemReward[i].Chosen = i + 1 == current;
        }
    }
}
