using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The chapters, one below the other. The next one looks over the edge.</summary>
public sealed class UIRaduvizoZMap : Sheet
{
    const float RoadHeight = 1000, RoadY = -21;

    internal const float Away = 850, Coming = 0.5f;

    public ChapterRoad road;

    /// <summary>Only a season that has an end shows it.</summary>
    public Label EndsTime;

    /// <summary>Who has not read yet how it works is paid for reading it.</summary>
    public Badge helpNoti;

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    public UIRaduvizoZMap() : base("Map")
    {
        Add(new ChapterRoad(RoadHeight, [.. Mode.chapterData.Select(static chapter => new ChapterCell(chapter))]).At(0, RoadY).Out(out road));
        Add(new PlaceHead(Text("btn_raduvizoz"), new IconButton("help", ShowHelp, 72).WithTip(Text("btn_info")).WithBadge(0, out helpNoti)));
        Add(new Label("", 20, Ink.Ice, 400, 28) { Outline = 2 }.Pin(0.5f, 1).At(0, -156).Out(out EndsTime));
    }

    protected override void OnEnabled()
    {
        Mode.LoadData();
        UpdateUI();
        helpNoti.Count = UIRunHelp.SignOf(GAMESTATE.X_MAP_NOTI);
        // What a beaten chapter has left for him would be overlooked on the next one's page.
        var withGifts = Array.FindIndex(Mode.chapterData, static chapter => chapter.IsHaveCanClaimReward);
        var here = withGifts >= 0 ? withGifts : Math.Min(Mode.HighestChapter, CHAPTER_MAX - 1);
        // The road comes in from the left, and leads on from the last planet to this one.
        road.Page = Math.Max(0, here - 1);
        road.TurnTo(here);
        road.Rect.AnchoredMoveXTo(0, Coming).From(-Away).With(Ease.OutQuart).Unscaled();
        Mode.OnMapRewardIAPChange += UpdateUI;
    }

    protected override void OnDisabled() => Mode.OnMapRewardIAPChange -= UpdateUI;

    void ShowHelp()
    {
        UIRunHelp.ShowWithGift();
        helpNoti.Count = 0;
    }

    void UpdateUI()
    {
        foreach (var cell in road.cells)
            cell.ConfigureCell();
        EndsTime.Text = GAMESTATE.miniEventInfor?.Find(static entry => entry is { type: MiniEvent.UNIVERSE_X, enable: true, endTime: > 0 }) is { } season
            ? Text("txt_end_in", (ItemManager.ConvertTimestampToUTCtime(season.endTime) - TimeFromToGoogle.UtcNow).ToShortText()) : "";
    }
}
