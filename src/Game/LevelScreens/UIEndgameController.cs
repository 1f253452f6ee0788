/*
 * Fills the result of a battle whenever it is enabled. The battle's figures are read once, at that
 * moment, and the gold then counts up to its sum while the frame pops in. Stars and waves are
 * optional and skipped when not set; the frame and the other labels have to be there.
 */
using System.Globalization;

namespace Torvane;

/// <summary>The result of a battle: what it brought, and the ways on.</summary>
[StandIn]
public partial class UIEndgameController : Component
{
    const float CountTime = 1;

    public bool isWin;
    public PopupFrame frame;
    public Label txtLevel, txtWave, txtGold, txtTime, txtKills;
    public StarRow stars;
    public ProgressBar waves;

    protected override void OnEnabled()
    {
        var battle = GameManager.Instance;
        txtLevel.Text = GameManager.levelScene > 0 ? LocalizationManager.GetLocalizedValue("txt_level_x", GameManager.levelScene) : "";
        var seconds = (int)battle.playTime;
        // 125 seconds give 2:05. There is no hour part, so 3700 seconds give 61:40.
        txtTime.Text = $"{seconds / 60}:{seconds % 60:00}";
        txtKills.Text = battle.totalEnemiesKilled.ToString("N0", CultureInfo.InvariantCulture);
        Tweens.Drive(this, 0, GameManager.goldMake, CountTime, gold => txtGold.Text = ((int)gold).ToString("N0", CultureInfo.InvariantCulture)).Unscaled();
        frame.Transform.LocalScale = new(0.8f);
        frame.Transform.ScaleTo(1, 0.35f).With(Ease.OutBack).Unscaled();
        if (stars != null)
        {
            // A stored value below 1 still shows one star.
            stars.Count = Math.Max(1, DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + GameManager.levelScene));
            stars.Rebuild();
            stars.Celebrate(0.3f);
        }
        if (waves == null || !LevelManager.instanceExists)
            return;
        int reached = LevelManager.Instance.coutWave, all = LevelManager.Instance.waveLength;
        txtWave.Text = LocalizationManager.GetLocalizedValue("msg_wave_reached", reached, all);
        // The cast keeps the fraction: 3 of 4 waves give 0.75. Without waves the bar stays empty
        // instead of dividing by zero.
        waves.Value = all > 0 ? reached / (float)all : 0;
    }
}
