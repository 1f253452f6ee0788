/*
 * Shows one achievement as a row and pays out its stars. SetUpData turns the figure handed in by
 * AchivementController into title, stars, bar, price and button, and keeps success for the click
 * and for sorting. A click goes to the controller, which calls Claim on the rows that are ready
 * and then refreshes them, as Claim itself leaves the display alone.
 */
namespace Torvane;

/// <summary>One achievement: how far the player is, the stars he claimed, and the crystals for the next one.</summary>
public sealed class AchivementModel : Tile
{
    public const float Width = QuestRow.Width, High = 124;

    const int VipWithBonus = 6, BattleExp = 100;
    const float Right = 152;

    /// <summary>The achievement.</summary>
    public int index;

    /// <summary>The next star can be claimed.</summary>
    public bool success;

    public Label title;
    public ProgressBar percent;
    public StarRow listStar;
    public PriceTag txtCrystal;
    public PushButton btnGet;
    public Icon imgDone;

    AchivementModel() { }

    public AchivementModel(int index, string icon) : base(Width, High)
    {
        this.index = index;
        Add(new Well(84, 84) { new Icon(icon, 54) }.Pin(0, 0.5f).At(18, 0));
        Add(new Label("", 25, Ink.White, 410, 36, Align.Left).Pin(0, 1).At(120, -12).Out(out title));
        Add(new StarRow(0, AchivermentManager.Stars, 26).Pin(0, 0.5f).At(120, 0).Out(out listStar));
        Add(new ProgressBar(400, 0, Ink.Cyan, 26, "").Pin(0, 0).At(120, 14).Out(out percent));
        Add(new PriceTag("crystal", 0).Pin(1, 0.5f).At(-56, 0).Out(out txtCrystal));
        txtCrystal.Add(new Icon("vip", 30).Hidden(Bonus == 0)); // it is in the amount
        Add(new SmallButton(Text("btn_claim"), ClickGetButton, Right - 20, "green").OnEnter().Pin(1, 0).At(-14, 10).Out(out btnGet));
        Add(new Icon("check", 56, Ink.Green).Pin(1, 0.5f).At(-52, 0).Out(out imgDone));
    }

    static int Bonus => DecodeData.Get(GAMESTATE.VIP) >= VipWithBonus ? 1 : 0;

    public void SetUpData(int figure)
    {
        // Once the last star is claimed, GetGoal keeps answering with the last goal, so title and
        // bar still have something to show.
        var goal = AchivermentManager.GetGoal(index);
        var stars = AchivermentManager.GetStars(index);
        var isDone = stars >= AchivermentManager.Stars;
        success = AchivermentManager.CanClaim(index, figure);
        title.Text = AchivermentManager.Write(goal);
        listStar.Count = stars;
        // A star of one boss is there or not.
        var (current, most) = figure < 0 ? (success || isDone ? 1 : 0, 1) : (success || isDone ? goal.Number : figure, goal.Number);
        // A reached goal fills the bar exactly, whatever the figure: 35 with a goal of 20 shows as
        // 20 of 20.
        percent.Count(current, most);
        percent.fill.Tint = success || isDone ? Ink.Green : Ink.Cyan;
        txtCrystal.Set(goal.Crystal + Bonus);
        // The price moves up to make room for the claim button below it at the same edge.
        txtCrystal.At(-56, success ? 34 : 0);
        txtCrystal.Host.SetActive(!isDone);
        btnGet.Host.SetActive(success);
        imgDone.Host.SetActive(isDone);
        Chosen = success;
    }

    /// <summary>
    /// A press on one ready row claims for the whole list.
    /// </summary>
    public void ClickGetButton()
    {
        if (success)
            AchivementController.Instance.ClaimAll();
    }

    /// <summary>Claims all stars that are reached, each by itself. Answers the crystals that they bring.</summary>
    public int Claim()
    {
        // With goals of 10, 20 and 50 and a steady figure of 30, two stars are paid. The loop ends
        // at the latest with the sixth star, where CanClaim turns false.
        var crystals = 0;
        while (AchivermentManager.CanClaim(index, AchivermentManager.DataPerform()[index])) // a star may change what the next one counts
            crystals += ClaimStar();
        return crystals;
    }

    int ClaimStar()
    {
        // Read before the star is added, since GetGoal then moves on to the next star's crystals.
        var crystals = AchivermentManager.GetGoal(index).Crystal + Bonus;
        var id = AchivermentManager.GetId(index);
        // One token ties the report of the star to the crystals paid for it.
        var token = WKUtils.NewId_FromRandomLong();
        Stored.AddInt(id, 1);
        var stars = AchivermentManager.GetStars(index);
        UpdateProfileBehaviour.OnClaimAchievement(id, stars, token);
        GoldInapp.UpdateCrystal(crystals, CollectCrystal.Achievement, "", true, token, TransactionSource.Achievement);
        BattlePassManager.SetBattlePassEXP(BattleExp);
        AnalysticManager.Achievement(id, stars);
        return crystals;
    }
}
