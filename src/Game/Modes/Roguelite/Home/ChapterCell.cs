/*
 * Builds the page of one chapter in two layers: the details for when it is in front, and a short
 * line with its name for when it is further on. The constructor lays out what stays the same, and
 * ConfigureCell writes what changes, such as records, gifts and buttons, so it has to run after
 * each change of the chapter. ChapterRoad sets Nearness every frame to fade between the layers.
 * Starting a run goes through RaduvizoZManager, and claiming through the cell's MapRewards.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>
/// A chapter on the map: its planet, how far the player came, its gifts and the way in. Of those that are not in front only the planet is seen.
/// </summary>
public sealed class ChapterCell : Element
{
    const float Height = 780, PlanetSize = 300;

    static readonly Look light = new() { Additive = 1 }, shape = new() { Flash = 0.86f, FlashColor = Color.Hex("#0A1232") };

    public Image PlanetImage, air;
    public Label BestTimeText, HighestWaveNumText;
    public MapRewards Rewards;
    public PriceButton PlayButton;

    /// <summary>In place of the other while a beaten chapter still has gifts: they come before the next planet.</summary>
    public MainButton ClaimButton;

    public CanvasGroup details, beyond;
    public Row next;

    readonly ChapterDataSO chapter;

    ChapterCell() { }

    public ChapterCell(ChapterDataSO chapter) : base("Chapter", 720, Height)
    {
        this.chapter = chapter;
        var world = RunWorlds.Planets[chapter.id];
        var hurts = chapter.waveData.WaveDamage;
        // The range of enemy power, from wave 0 to the last, cut to whole numbers: 2.7 counts as
        // 2. Equal ends are written as one number further down.
        var (first, last) = ((int)hurts.At(0), (int)hurts.At(WAVE_MAX));
        Add(new Image("ui/glow", 900, 760, world.Air.Fade(0.3f)) { Look = light }.At(0, 126).Out(out air));
        Add(new Image(world.Picture(PlanetSize)).At(0, 126).Out(out PlanetImage));
        // The order counts: the claim button takes Rewards.Claim from the field that the
        // MapRewards entry has just filled. Both buttons stand in the same place, so just one of
        // them may be active.
        Add(new Sheet("Details")
        {
            new CanvasGroup().Out(out details),
            new Label(Text("run_chapter_x", chapter.id + 1), 24, Ink.Ice, 300, 34) { Outline = 2, Capitals = true }.At(0, 356),
            new Label(chapter.planetName, 50, width: 500, height: 68) { Outline = 3, Capitals = true }.At(0, 316),
            new Row(40)
            {
                Fact("clock", out BestTimeText).WithTip(Text("run_result_time")),
                Fact("trophy", out HighestWaveNumText).WithTip(Text("run_result_wave")),
                Fact("shot", out var enemyPower).WithTip(Text("run_enemy_power")),
            }.At(0, -66),
            new MapRewards(chapter).At(0, -230).Out(out Rewards),
            new PriceButton(Text("btn_play"), ClickPlay, 420, 118, "gold").OnEnter().At(0, -440).Out(out PlayButton),
            new MainButton(Text("btn_claim"), Rewards.Claim, 420).OnEnter().At(0, -440).Out(out ClaimButton),
        });
        enemyPower.Tint = Ink.Danger;
        enemyPower.Text = first == last ? $"{last}" : $"{first}–{last}";
        Add(new Row(10)
        {
            new CanvasGroup().Out(out beyond), new Icon("lock", 40, Ink.Ice),
            new Label(chapter.planetName, 28, Ink.Gold) { Outline = 3, Capitals = true },
        }.At(0, 214).Out(out next));
    }

    /// <summary>1 in front, 0 a whole chapter away.</summary>
    public float Nearness
    {
        set
        {
            // Full at 1, 0.52 at 0.8 and gone below about 0.58. The other layer appears only below
            // about 0.42, so half way neither is seen and their texts do not overlap. Clamping
            // also covers chapters more than one step away, whose value is negative.
            details.Alpha = Math.Clamp(value * 2.4f - 1.4f, 0, 1);
            // Keeps the buttons of a page that is still sliding from being pressed.
            details.Interactable = value > 0.9f;
            beyond.Alpha = Math.Clamp(1 - value * 2.4f, 0, 1);
        }
    }

    public void ConfigureCell()
    {
        // Without a look the planet has its own colors; an unreached one is drawn as a dark shape.
        PlanetImage.Look = chapter.IsReach ? null : shape;
        air.Host.SetActive(chapter.IsReach);
        // The lock is found by its position, so it has to stay the first child of the row.
        next.Transform[0].Host.SetActive(!chapter.IsReach);
        BestTimeText.Text = chapter.bestTime.ToStringMMSS();
        HighestWaveNumText.Text = chapter.isComplete ? Text("run_complete") : $"{chapter.highestWave}/{WAVE_MAX}";
        HighestWaveNumText.Tint = chapter.isComplete ? Ink.Gold : Color.White;
        Rewards.Show();
        // Once the last gift is taken this turns false, and a beaten chapter can be played again.
        var isDone = chapter.isComplete && chapter.IsHaveCanClaimReward;
        ClaimButton.Host.SetActive(isDone);
        PlayButton.Host.SetActive(!isDone);
        PlayButton.IsClosed = !chapter.IsReach;
        PlayButton.Set(RewardLook.Of(TypeRewardAll.X_ENERGY).Icon, 1, RaduvizoZManager.Instance.XEnergy > 0);
    }

    /// <summary>Without energy it leads to where some comes from.</summary>
    void ClickPlay()
    {
        // Play is tried first, and its answer decides. A refusal opens the offer only for a
        // reached chapter; on a closed one the click has no further effect here.
        if (!RaduvizoZManager.Instance.Play(chapter.id) && chapter.IsReach)
            UIWatchAds.Show();
    }

    static Row Fact(string icon, out Label text) => new(8) { new Icon(icon, 38), new Label("", 30) { Outline = 3 }.Out(out text) };
}
