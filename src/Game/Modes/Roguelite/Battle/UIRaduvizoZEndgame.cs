/*
 * Fills the result screen of a finished run. Show stores the data and switches the screen on;
 * Settle then writes the texts and the reward, adds the damage table from Build and lets ShowWays
 * label up to three buttons. Each way out goes through Leave, which notes the tab and perhaps a
 * chapter on the manager before it loads the home scene.
 */
namespace Torvane;

/// <summary>
/// How far a run came, with what, and what it pays. The next run is one press away; after a defeat, golden is the way to the talents while one can be learned.
/// </summary>
public sealed class UIRaduvizoZEndgame : ShortResult
{
    const float WellHeight = 196, Cell = 78;

    Data data;

    /// <param name="time">In seconds.</param>
    /// <param name="opensNext">The chapter was beaten for the first time.</param>
    /// <param name="skills">What the ship had in the end, the weapon first.</param>
    public record Data(int chapter, int wave, int time, int xCoin, bool isVictory, bool isBest, bool opensNext, IReadOnlyList<RaduvizoZSkill> skills);

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    public void Show(Data data)
    {
        // Data and isWin are set before the screen is switched on, because Settle reads both.
        this.data = data;
        isWin = data.isVictory;
        Host.SetActive(true);
    }

    protected override void Settle()
    {
        NewbieEventManager.ShowRandomLetter(isWin, false, null);
        // Chapters count from 0 but their names from 1: chapter 0 reads run_chapter_1, and the
        // planet it opens is run_chapter_2, hence the + 2 below.
        txtHead.Text = Text("run_chapter_name", data.chapter + 1, Text($"run_chapter_{data.chapter + 1}"));
        var best = Mode.GetHighestWave(data.chapter);
        txtBelow.Text = data.opensNext
            ? Text("run_next_planet", Text($"run_chapter_{data.chapter + 2}"))
            : data.isBest && data.wave > 0 ? Text("run_new_best")
            : best > 0 ? Text("txt_best_x", best)
            : "";
        txtBelow.Tint = data.wave >= best ? Ink.Gold : Ink.Ice;
        txtTime.Text = data.time.ToStringMMSS();
        Portray(new Column(0) { new Label(Text("run_result_wave"), 28, Ink.Ice) { Capitals = true }, new Label($"{data.wave:00}", 120) { Outline = 5 } });
        Show(TypeRewardAll.X_COIN, data.xCoin);
        frame.Add(Build().At(0, -(560 + WellHeight) / 2 - 10));
        ShowWays();
    }

    public override void ClickHome() => Leave(UIRaduvizoZ.TAB_INDEX.MAP);

    /// <summary>What dealt most comes first, each with its share of all damage; below it what only helped.</summary>
    Well Build()
    {
        // At least 1, so that a run without any damage shows 0% and doesn't divide by zero. With
        // 300 of 1200 dealt, a skill shows 25%.
        var all = Math.Max(1, data.skills.Sum(static skill => skill.Dealt));
        Row arms = new(6), others = new(4);
        foreach (var skill in data.skills.OrderByDescending(static skill => skill.Dealt))
        {
            // A skill with powers counts as an arm even if it dealt nothing. What has neither
            // powers nor damage goes to the lower row at half size, without a share.
            var isArm = skill.Data is { Powers.Length: > 0 } || skill.Dealt > 0;
            var sign = new SkillSign(isArm ? Cell : Cell / 2);
            sign.Show(skill);
            if (isArm)
                arms.Add(new Column(2) { sign, new Label($"{100 * skill.Dealt / all:0}%", 26) { Outline = 2.5f } });
            else
                others.Add(sign);
        }
        return new(620, WellHeight)
        {
            new Label(Text("txt_gear_damage"), 20, Ink.Ice) { Capitals = true }.At(0, 80), arms.At(0, others.Transform.Count > 0 ? 8 : -10), others.At(0, -72),
        };
    }

    void ShowWays()
    {
        // After a victory the next flight goes to the highest chapter, after a defeat to the same
        // one again.
        var (next, canLearn) = (data.isVictory ? Mode.HighestChapter : data.chapter, Mode.IsCanUpgradeTalent());
        var another = data.isVictory ? "btn_next" : "btn_try_again";
        List<(string Text, string Icon, Action Go)> ways =
        [
            ("btn_run_talents", "talent", static () => Leave(UIRaduvizoZ.TAB_INDEX.TALENT)), ("btn_run_map", "planet", ClickHome),
        ];
        // Order matters, as the first way gets the main button. Without a talent to learn, the map
        // comes before the talents.
        if (!canLearn)
            ways.Reverse();
        // Offered only with energy left and a chapter that exists. It goes first, except after a
        // defeat with a talent to learn: then the order is talents, try again, map.
        if (Mode.XEnergy > 0 && next < RaduvizoZ.CONSTANTS.CHAPTER_MAX)
            ways.Insert(canLearn && !data.isVictory ? 1 : 0,
                (another, data.isVictory ? "next" : "refresh", () => Leave(UIRaduvizoZ.TAB_INDEX.MAP, next)));
        // The third button has no field here and is found as the second child of the parent of
        // btnAgain, so changing that layout breaks this line.
        PushButton[] buttons = [btnOn, btnAgain, btnAgain.Transform.Parent[1].Host.Get<SideButton>()];
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].Host.SetActive(i < ways.Count);
            if (i >= ways.Count)
                continue;
            buttons[i].caption.Text = Text(ways[i].Text);
            buttons[i].icon?.Set(ways[i].Icon);
            buttons[i].Clicked = ways[i].Go;
            // The flight may be at index 0 or 1, so it is known by its text key; it alone shows a
            // price.
            if (ways[i].Text == another)
                ShowPrice(buttons[i], "x-energy", 1);
        }
    }

    /// <summary>
    /// Without a chapter, null overwrites NextFlight, so an earlier choice doesn't linger.
    /// </summary>
    static void Leave(UIRaduvizoZ.TAB_INDEX tab, int? next = null)
    {
        (Mode.OpenTab, Mode.NextFlight) = (tab, next);
        WaitScene.LoadScene("RaduvizoZHome");
    }
}
