/*
 * Animates the player's experience bar from the values before the battle to those after it.
 * OnBegin draws the old state from GameManager and starts CountUp, which waits a second, reads the
 * new totals from Inventory and sets isUpEXP. From then on OnFrame adds pointUp until the goal is
 * passed. After a level rise the bar fills twice: to the end of the old level, then from zero to
 * the new amount.
 */
namespace Torvane;

/// <summary>The player's level on a result: the bar starts where it stood before the battle, and counts up.</summary>
public partial class UIProgressUserEXP : Component
{
    const int LastLevel = 150, LastPilotLevel = 20;
    const float Delay = 1;

    public Label txtUserLv, txtGain;
    public Image imgProgressEXP;
    public bool isUpEXP, isUpLV;
    public float expCurrent, expNextLv, pointUp;
    public int lvCurrent, lvNew, expNew;

    protected override void OnBegin()
    {
        lvCurrent = GameManager.Instance.oldUserLv;
        expCurrent = GameManager.Instance.oldUserEXP - StartOf(lvCurrent);
        ShowLevel(lvCurrent);
        // At level 150 both starts are the same entry, since StartOf stops at LastLevel; the 0
        // makes Fill show a full bar.
        expNextLv = StartOf(lvCurrent + 1) - StartOf(lvCurrent);
        Fill();
        ShowPilots(); // who goes on at once has taught them, too
        Run(CountUp());
    }

    protected override void OnFrame()
    {
        if (!isUpEXP)
            return;
        expCurrent += pointUp;
        var hasRisen = lvNew > lvCurrent;
        if (hasRisen && !isUpLV)
        {
            if (expCurrent >= expNextLv)
            {
                ShowLevel(lvNew);
                // lvCurrent stays the old level: after a jump from 3 to 5 the second fill spans
                // levels 4 and 5 together, just as expNew then counts from the start of level 4.
                expNextLv = StartOf(lvNew + 1) - StartOf(lvCurrent + 1);
                expCurrent = 0;
                isUpLV = true;
            }
        }
        else
        {
            // Without a rise expNew is the whole experience, so the level's start comes off here;
            // after a rise CountUp has taken it off already.
            var goal = hasRisen ? expNew : expNew - StartOf(lvCurrent);
            if (expCurrent > goal)
            {
                expCurrent = goal;
                isUpEXP = false;
            }
        }
        Fill();
    }

    IEnumerator<Wait> CountUp()
    {
        yield return Delay;
        lvNew = Inventory.GetUserProfileLevel();
        var now = Inventory.GetUserProfileEXP();
        expNew = lvNew > lvCurrent ? now - StartOf(lvCurrent + 1) : now;
        var gain = now - GameManager.Instance.oldUserEXP;
        // The step per frame: a gain of 30 moves by 0.5, 80 by 0.8, and 100 or more by 1.
        pointUp = gain > 50 ? Math.Min(gain / 100f, 1) : 0.5f;
        isUpEXP = gain >= 1;
        txtGain.Text = isUpEXP ? "+" + Grouped(gain) : "";
    }

    static void ShowPilots()
    {
        var screen = UIGameplay.instance;
        if (!ItemManager.isActivePilot || screen == null)
            return;
        if (screen.imgPilot != null)
            screen.imgPilot.Host.SetActive(false);
        int[] pilots = [PilotManager.GetPilotUsing(), PilotManager.GetCoPilotUsing(1), PilotManager.GetCoPilotUsing(2)];
        if (screen.pilotExp != null && screen.pilotExpAdd > 0 && pilots.Any(static pilot => pilot != 0 && PilotManager.GetPilotLevel(pilot) < LastPilotLevel))
            screen.pilotExp.SetActive(true);
    }

    /// <summary>After the last level there is nothing left to fill.</summary>
    void Fill() => imgProgressEXP.Amount = expNextLv > 0 ? expCurrent / expNextLv : 1;

    void ShowLevel(int level) => txtUserLv.Text = Text("txt_exp_level", level);

    /// <summary>The whole experience with which a level begins.</summary>
    static int StartOf(int level) => level <= 1 ? 0 : UserEXPManager.listUserLv.ElementAtOrDefault(Math.Min(level, LastLevel) - 1).exp;
}
