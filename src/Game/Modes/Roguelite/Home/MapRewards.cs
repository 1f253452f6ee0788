/*
 * Shows a chapter's waves as a bar with boss marks, and its rewards as cells placed by the wave
 * they need. The constructor adds the cells in the order of chapter.rewards, so an index means the
 * same reward in both lists, and that array must not be reordered afterwards. Show copies the
 * present wave and reward states onto them. A click either claims through RaduvizoZManager, after
 * which the whole ChapterCell is configured anew, or opens UIRunGift.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The road of a chapter: a boss at each eighth wave, a gift for all above it, one of the pass below.</summary>
public sealed class MapRewards : Panel
{
    const float Start = -312, Step = 148, Cell = 84;
    const int Bosses = WAVE_MAX / WAVE_BOSS;

    public ProgressBar bar;

    readonly ChapterDataSO chapter;
    readonly List<(ItemCell Cell, Badge Badge, Icon Lock)> gifts = [];
    readonly Image[] marks = new Image[Bosses];
    readonly Icon[] signs = new Icon[Bosses];

    public MapRewards(ChapterDataSO chapter) : base(676, 268)
    {
        this.chapter = chapter;
        Add(new Label(Text("btn_free"), 20, Ink.Ice, 90, 28) { Outline = 2, Capitals = true }.At(-272, 74));
        Add(new Button(110, 84, UIWatchAds.Show)
        {
            new Icon("lock", 30, Ink.Gold).At(0, 18),
            new Label(Text("btn_battle_pass"), 20, Ink.Gold, 106, 28) { Outline = 2, Capitals = true }.At(0, -15),
        }.At(-272, -74).WithTip(Text("run_pass_does")));
        // The bar is 616 wide around x = -4, so it begins at Start and ends 24 past the last mark,
        // which stands at 280.
        Add(new ProgressBar(Step * Bosses + 24, 0, Ink.Cyan, 22).At(Start + Step * Bosses / 2 + 12, 2).Out(out bar));
        for (var i = 0; i < Bosses; i++)
            Add(new Image("ui/round", 48, 48) { new Icon("skull", 28).Out(out signs[i]) }.At(Start + (i + 1) * Step, 2).Out(out marks[i]));
        for (var i = 0; i < chapter.rewards.Length; i++)
            Add(Gift(i));
    }

    public void Show()
    {
        bar.Jump(chapter.highestWave / (float)WAVE_MAX);
        for (var i = 0; i < Bosses; i++)
        {
            // With 17 as the highest wave, the marks of 8 and 16 are reached and the other two
            // stay dark.
            var isReached = chapter.highestWave >= WAVE_BOSS * (i + 1);
            marks[i].Picture = Atlas.Load("ui/round", isReached ? "green" : "dark");
            signs[i].Set(isReached ? "check" : "skull");
        }
        for (var i = 0; i < gifts.Count; i++)
        {
            // The three signs exclude each other, and CAN_NOT_CLAIM shows none of them.
            var state = chapter.rewards[i].State;
            gifts[i].Cell.Chosen = state == REWARD_STATES.IS_CLAIMED;
            gifts[i].Badge.Count = state == REWARD_STATES.CAN_CLAIM ? 1 : 0;
            gifts[i].Lock.Host.SetActive(state == REWARD_STATES.DISABLE);
        }
    }

    ItemCell Gift(int index)
    {
        // The reward needs at least one item, as taking the last of an empty array throws.
        var reward = chapter.rewards[index];
        // The best of it stands for all.
        var (kind, amount, _) = reward.Data[^1];
        var look = RewardLook.Of(kind);
        var cell = new ItemCell("gift", RewardLook.CountOf(kind, amount), look.Tier, Cell, () => Click(index));
        cell.icon.Picture = look.Icon;
        var padlock = new Icon("lock", 30, Ink.Gold).Pin(1, 1).At(8, 8);
        cell.Add(padlock);
        cell.WithBadge(0, out var badge);
        gifts.Add((cell, badge, padlock));
        // Whole division puts the gift at its boss mark: wave 16 gives 2, so x = -312 + 2 * 148 =
        // -16. A condition of 12 would land on the mark of wave 8.
        return cell.At(Start + reward.ConditionValue / WAVE_BOSS * Step, reward.NeedToPay ? -74 : 74);
    }

    /// <summary>Takes all that is ready, and from a beaten chapter the map goes on to the next.</summary>
    public void Claim()
    {
        var road = InParents<ChapterRoad>();
        RaduvizoZManager.Instance.ClaimRewards(chapter, () =>
        {
            // Page is compared when the callback runs, so a player who has scrolled elsewhere is
            // not pulled away. It relies on the id being the chapter's place on the road; after
            // the last chapter TurnTo stays where it is.
            if (chapter.isComplete && road != null && road.Page == chapter.id)
                road.TurnTo(chapter.id + 1);
        });
        // The whole cell and not just Show, because taking the last gift also swaps the claim
        // button for the play button.
        InParents<ChapterCell>().ConfigureCell();
    }

    /// <summary>What is not ready tells what it is waiting for.</summary>
    void Click(int index)
    {
        // A claimed reward falls through both branches, so its click does nothing.
        var reward = chapter.rewards[index];
        if (reward.State == REWARD_STATES.CAN_CLAIM)
            Claim();
        else if (reward.State != REWARD_STATES.IS_CLAIMED)
            UIRunGift.Show(reward);
    }
}
