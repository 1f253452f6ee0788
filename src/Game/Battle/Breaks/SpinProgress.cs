using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>How near the player is to the prize of its own that each tenth spin has. The wheels of a battle share the count.</summary>
public sealed class SpinProgress : Sheet
{
    const int Full = 10;

    readonly TypeRewardAll[] prizes;

    public Label txtProgress;
    public ProgressBar imgProgress;
    public Icon imgReward;

    SpinProgress() { }

    /// <param name="third">What comes after a crystal and a ticket.</param>
    public SpinProgress(TypeRewardAll third) : base("Progress")
    {
        prizes = [CRYSTAL, TICKET_MINISHIP, third];
        Add(new ProgressBar(430, 0, Ink.Gold, 34).At(-35, 0).Out(out imgProgress));
        Add(new Label("", 24) { Outline = 2.5f }.At(-35, 1).Out(out txtProgress));
        Add(new Image("ui/round", 84, 84) { new Icon("crystal", 58).Out(out imgReward) }.At(205, 0));
        this.Sized(560, 90);
    }

    /// <summary>From the fourth on an evolve stone.</summary>
    public TypeRewardAll Prize => Stage > prizes.Length ? RANDOM_EVOLVE_STONE : prizes[Math.Max(1, Stage) - 1];

    /// <summary>Which prize is next, from 1.</summary>
    public static int Stage => WKEncryptedData.GetInt("CurrentRewarsSpinEnd");

    public void Show()
    {
        ItemManager.ResetReward();
        var progress = Math.Min(ItemManager.GetProgress(), Full);
        txtProgress.Text = $"{progress}/{Full}";
        imgReward.Picture = RewardLook.Of(Prize).Icon;
        imgProgress.Value = progress / (float)Full;
        var sign = imgReward.Transform.Parent;
        Tweens.Sequence(sign).Append(sign.ScaleTo(1.2f, 0.3f)).Append(sign.ScaleTo(1, 0.3f)).Unscaled();
    }

    /// <summary>Gives the prize and begins the next ten; answers what it was.</summary>
    /// <param name="wheel">1 after a level, 2 in an endless run.</param>
    public TypeRewardAll Pay(int wheel, Func<(TypeRewardAll Kind, int Amount), string, string, TypeRewardAll> give)
    {
        var token = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnCollectRewardProgress(wheel, Stage, token);
        var prize = give((Prize, 1), "1", token);
        WKEncryptedData.SetInt("FirstSetRewardSpinEnd", 0);
        Show();
        UIRewardAll.ShowItem(prize, 1);
        return prize;
    }
}
