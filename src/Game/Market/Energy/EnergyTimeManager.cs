namespace Torvane;

/// <summary>
/// The clock of the play energy. Below its maximum it grows by one after the other, also while the game is closed. The component shows it on the wallet
/// of a screen, with a line that fills up to the next one.
/// </summary>
public sealed partial class EnergyTimeManager : Component
{
    const string TimeLine = "EnergyTimeline3";
    const int LastVipWithEnergy = 13;

    static EnergyTimeManager instance;

    public CurrencyPill pill;

    Image track, growth;
    Tip tip;
    long second = -1;

    /// <summary>There is room for energy that grows.</summary>
    public static bool IsGrowing => ItemManager.GetPVPEnergy() < SyncDataUtil.MAX_ENERGY_TIME;

    /// <summary>Until the next one.</summary>
    public static TimeSpan NextIn => Each - (ItemManager.Now - ItemManager.ReadTimestamp(TimeLine, ItemManager.Now));

    public static TimeSpan FullIn => ReachedIn(SyncDataUtil.MAX_ENERGY_TIME);

    public static TimeSpan ReachedIn(int energy) => NextIn + Each * (energy - ItemManager.GetPVPEnergy() - 1);

    static TimeSpan Each => TimeSpan.FromSeconds(ItemManager.time_countdowm_energy);

    public static bool CheckEnoughEnergy(int value)
    {
        CountEnergyTime();
        return ItemManager.GetPVPEnergy() >= value;
    }

    /// <summary>Gives what has grown since the last time.</summary>
    public static void CountEnergyTime()
    {
        if (!IsGrowing)
            return;
        var now = ItemManager.Now;
        var since = ItemManager.ReadTimestamp(TimeLine, DateTime.MaxValue);
        // Nothing was written, or the clock was ahead then.
        if (since > now)
        {
            ItemManager.WriteTimestamp(TimeLine, now);
            return;
        }
        var grown = (int)Math.Min((now - since) / Each, SyncDataUtil.MAX_ENERGY_TIME - ItemManager.GetPVPEnergy());
        if (grown < 1)
            return;
        ItemManager.WriteTimestamp(TimeLine, since + Each * grown);
        ItemManager.ChangeEnergy(grown);
    }

    /// <summary>The player's clock goes forward by so many seconds, and no energy has grown by that.</summary>
    internal static void Shift(int seconds)
    {
        if (ItemManager.ReadTimestamp(TimeLine, default) is var since && since != default)
            ItemManager.WriteTimestamp(TimeLine, since.AddSeconds(seconds));
    }

    /// <summary>From a VIP level on it never runs out.</summary>
    public static void FillForVip()
    {
        const int Endless = 999_999;
        if (ItemManager.vip <= LastVipWithEnergy)
            return;
        DecodeData.Set(GAMESTATE.Energy_Time, Endless);
        DecodeData.Set(GAMESTATE.ENERGY_WAITING, 0);
        UpdateText();
    }

    /// <summary>As every purse shows it.</summary>
    public static string Amount(long energy) => DecodeData.Get(GAMESTATE.VIP) > LastVipWithEnergy ? "∞" : Grouped(Math.Min(energy, ItemManager.MostEnergy));

    public static void UpdateText()
    {
        if (instance != null)
            GoldInapp.Write(instance.pill, ItemManager.GetPVPEnergy());
    }

    protected override void OnWake()
    {
        instance = this;
        pill.Form = Amount;
        track = new Image(Picture.White, pill.Rect.Width - 112, 4, Ink.Green.Fade(0.25f)).Pin(0, 0).At(56, 5);
        growth = new Image(Picture.White, 10, 4, Ink.Green).Pin(0, 0);
        track.Add(growth);
        pill.Add(track);
        pill.WithTip("");
        tip = pill.Get<Tip>();
    }

    protected override void OnEnabled() => instance = this;

    /// <summary>The wallet of the screen below counts again, and shows what was bought over it.</summary>
    protected override void OnDestroyed()
    {
        if (instance != this)
            return;
        instance = Scenes.FindAll<EnergyTimeManager>().LastOrDefault();
        UpdateText();
    }

    protected override void OnFrame()
    {
        var now = (long)Time.Real;
        if (now == second)
            return;
        second = now;
        CountEnergyTime();
        track.Host.SetActive(IsGrowing);
        tip.On = IsGrowing;
        if (!IsGrowing)
            return;
        growth.Rect.Width = track.Rect.Width * Math.Clamp(1 - (float)(NextIn / Each), 0.04f, 1);
        tip.text = Text("txt_energy_next", Write(NextIn), Write(FullIn));
    }

    /// <summary>"1:05" or "2:10:04".</summary>
    internal static string Write(TimeSpan time) =>
        time.TotalHours >= 1 ? $"{(int)time.TotalHours}:{time.Minutes:00}:{time.Seconds:00}" : $"{Math.Max(0, time.Minutes)}:{Math.Max(0, time.Seconds):00}";
}
