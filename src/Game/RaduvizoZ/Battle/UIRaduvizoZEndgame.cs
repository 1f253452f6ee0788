/*
 * Shows the result of a roguelite run and sends the player back to the mode's home scene. Show
 * stores the data and the win flag before it activates the host, because Settle fills the texts,
 * coins and buttons from them. The ways out all end in Leave, which sets the tab to open before it
 * loads the scene.
 */
namespace Torvane;

/// <summary>How far a run came and what it pays. Golden is the way to the talents while one can be learned.</summary>
public sealed class UIRaduvizoZEndgame : ShortResult
{
    Data data;

    /// <param name="time">In seconds.</param>
    /// <param name="opensNext">The chapter was beaten for the first time.</param>
    public record Data(int chapter, int wave, int time, int xCoin, bool isVictory, bool isBest, bool opensNext);

    static bool CanLearn => RaduvizoZManager.Instance.IsCanUpgradeTalent();

    public void Show(Data data)
    {
        this.data = data;
        isWin = data.isVictory;
        Host.SetActive(true);
    }

    protected override void Settle()
    {
        NewQuestManager.CountBattle(GamePlayMode.RaduvizoZ);
        NewbieEventManager.ShowRandomLetter(isWin, false, null);
        txtHead.Text = Text("run_chapter_name", data.chapter + 1, Text($"run_chapter_{data.chapter + 1}"));
        var best = RaduvizoZManager.Instance.GetHighestWave(data.chapter);
        // The first match wins: next planet, new best, old record, then nothing. Chapters count
        // from 0 and text keys from 1, so after chapter 0 the next planet is run_chapter_2.
        txtBelow.Text = data.opensNext ? Text("run_next_planet", Text($"run_chapter_{data.chapter + 2}")) : data.isBest && data.wave > 0 ? Text("run_new_best") : best > 0 ? Text("txt_best_x", best) : "";
        txtBelow.Tint = data.wave >= best ? Ink.Gold : Ink.Ice;
        txtTime.Text = data.time.ToStringMMSS();
        Portray(new Column(0) { new Label(Text("run_result_wave"), 28, Ink.Ice) { Capitals = true }, new Label($"{data.wave:00}", 120) { Outline = 5 } });
        Show(TypeRewardAll.X_COIN, data.xCoin);
        btnOn.caption.Text = Text(CanLearn ? "btn_run_talents" : "btn_run_map");
        btnAgain.caption.Text = Text("btn_run_map");
        btnAgain.icon.Set("planet");
        btnAgain.Clicked = ClickHome;
        // The second button leads to the map, so it is needed only while the main one leads to the
        // talents.
        btnAgain.Host.SetActive(CanLearn);
        btnAgain.Transform.Parent[1].Host.SetActive(false);
    }

    public override void ClickHome() => Leave(UIRaduvizoZ.TAB_INDEX.MAP);

    protected override void GoOn() => Leave(CanLearn ? UIRaduvizoZ.TAB_INDEX.TALENT : UIRaduvizoZ.TAB_INDEX.MAP);

    protected override void Again() => GoOn();

    static void Leave(UIRaduvizoZ.TAB_INDEX tab)
    {
        RaduvizoZManager.Instance.OpenTab = tab;
        WaitScene.LoadScene("RaduvizoZHome");
    }
}
