/*
 * Gets the player more energy, for crystals or for a watched video. Show and OnFrame first let
 * EnergyTimeManager add what has grown, then UpdateText writes the state. Both ways to get energy
 * ask HasRoom, then take the price or play the video, and end in Give, which grants the energy and
 * plays sound and animation. The steps after a video are static, so they do not depend on an open
 * popup.
 */
namespace Torvane;

/// <summary>Offers energy for crystals, and some each day for videos where there are any.</summary>
public partial class PopupBonusEnergy : SingletonPopup<PopupBonusEnergy>
{
    const int VideoEnergy = 20;

    /// <summary>What crystals buy.</summary>
    static readonly (int Energy, int Crystals)[] offers = [(25, 3), (100, 10)];

    public Label txtEnergy, txtTime, txtVideosLeft;
    public ProgressBar progress;
    public PushButton btnVideo;

    long second = -1;

    /// <summary>What the player lacked, or 0.</summary>
    int needed;

    /// <param name="needed">For the battle that he wants to begin.</param>
    public static void Show(int needed = 0)
    {
        EnergyTimeManager.CountEnergyTime();
        AnalysticManager.VideoPopupShow(PlacementName.BonusEnergy);
        // Set on each call, so that the need of an earlier battle does not stay, and before
        // UpdateText, which reads it.
        Instance.needed = needed;
        Instance.UpdateText();
        Instance.Open();
    }

    public void ClickBuy(int offer)
    {
        var (energy, crystals) = offers[offer];
        // Asked before the payment, so that no crystals are taken for energy that does not fit.
        if (!HasRoom(energy))
            return;
        var token = WKUtils.NewId_FromRandomLong();
        if (!GoldInapp.TryPayCrystal(crystals, SpendCrystal.BuyEnergy, token, TransactionSource.Exchange))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(crystals);
            return;
        }
        Give(energy, CollectEnergy.Crystal);
    }

    public void ClickVideo()
    {
        if (ItemManager.GetRemainVideoEnergy() < 1 || !HasRoom(VideoEnergy))
            return;
        AnalysticManager.VideoPopupClick(PlacementName.BonusEnergy);
        // AfterVideo is an iterator: the call here grants nothing yet, its body runs only when it
        // is stepped through.
        RewardVideo.Play(PlacementName.BonusEnergy, AfterVideo());
    }

    protected override void OnFrame()
    {
        if ((long)Time.Real == second)
            return;
        second = (long)Time.Real;
        EnergyTimeManager.CountEnergyTime();
        UpdateText();
    }

    void UpdateText()
    {
        var (energy, most) = (ItemManager.GetPVPEnergy(), SyncDataUtil.MAX_ENERGY_TIME);
        var waiting = ItemManager.WaitingEnergy > 0 ? $" + {Grouped(ItemManager.WaitingEnergy)}" : "";
        txtEnergy.Text = $"{EnergyTimeManager.Amount(energy)}{waiting} / {most}";
        progress.Value = (float)energy / most;
        var isShort = energy < needed;
        txtEnergy.Tint = isShort ? Ink.Danger : Color.White;
        // ReachedIn adds to the running wait one full interval for each further energy: with 7 of
        // 10 needed that is NextIn plus two intervals.
        txtTime.Text = isShort ? Text("txt_energy_battle", needed, EnergyTimeManager.Write(EnergyTimeManager.ReachedIn(needed)))
            : EnergyTimeManager.IsGrowing
            ? Text("txt_energy_next", EnergyTimeManager.Write(EnergyTimeManager.NextIn), EnergyTimeManager.Write(EnergyTimeManager.FullIn))
            : Text("txt_energy_full");
        if (btnVideo == null)
            return;
        btnVideo.Interactable = ItemManager.GetRemainVideoEnergy() > 0;
        txtVideosLeft.Text = Text("txt_videos_left", ItemManager.GetRemainVideoEnergy());
    }

    /// <summary>The popup may be gone by then.</summary>
    static IEnumerator<Wait> AfterVideo()
    {
        yield return Wait.Frame;
        // Counted before Give, whose UpdateText then shows the lowered number of videos.
        ItemManager.SetRemainVideoEnergy(-1);
        AnalysticManager.VideoWatched(PlacementName.BonusEnergy);
        Give(VideoEnergy, CollectEnergy.VideoAds);
    }

    static void Give(int energy, CollectEnergy source)
    {
        ItemManager.SetPVPEnergy(energy, source);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
        UIRewardAll.ShowOnlyAnim(TypeRewardAll.ENERGY);
        // The energy is granted by now; only the texts and the punch need a popup.
        if (!hasInstance)
            return;
        _instance.UpdateText();
        _instance.txtEnergy.Transform.PunchScale(0.2f, 0.4f, 5).Unscaled();
    }

    /// <summary>What does not fit would have to wait.</summary>
    static bool HasRoom(int energy)
    {
        // An exact fit passes. The limit is MostEnergy, not the MAX_ENERGY_TIME at which growth
        // stops.
        if (ItemManager.GetPVPEnergy() + energy <= ItemManager.MostEnergy)
            return true;
        ToastManager.Show(Text("txt_energy_full"));
        return false;
    }
}
