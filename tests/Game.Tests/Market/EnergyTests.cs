/*
 * Checks how PVP energy grows with the clock, is bought, given away and spent, and what of it
 * outlives a restart. Each case starts from a new TestGame with 100 energy at ten o'clock. The
 * tests set the time with At, then either call EnergyTimeManager directly or let frames run
 * through game.Run, and read the outcome from static game state through Energy and Crystals.
 */
namespace Torvane.Tests;

public sealed class EnergyTests : IDisposable
{
    readonly TestGame game = new();

    public EnergyTests() => At("10:00:00");

    public void Dispose() => game.Dispose();

    static int Energy => ItemManager.GetPVPEnergy();

    static int Crystals
    {
        get => DecodeData.Get(GAMESTATE.CRYSTAl);
        set => DecodeData.Set(GAMESTATE.CRYSTAl, value);
    }

    /// <summary>
    /// Growth comes in whole steps of 120 seconds since the energy was spent: 10:39:59 holds 19 of
    /// them, so 80 + 19 = 99. The second count at the same moment must add nothing, and a clock set
    /// back to 09:00 must take nothing away.
    /// </summary>
    [Theory]
    [InlineData("10:01:59", 80), InlineData("10:02:00", 81), InlineData("10:39:59", 99), InlineData("10:40:00", 100), InlineData("23:00:00", 100), InlineData("09:00:00", 80)]
    public void It_grows_by_one_every_two_minutes_up_to_its_maximum(string time, int energy)
    {
        ItemManager.SetPVPEnergy(-20);
        At(time);
        EnergyTimeManager.CountEnergyTime();
        EnergyTimeManager.CountEnergyTime();
        Assert.Equal(energy, Energy);
    }

    [Fact]
    public void What_was_begun_is_not_lost_by_counting_often_nor_by_a_restart()
    {
        ItemManager.SetPVPEnergy(-20);
        // The last check falls at 10:02:48, one full step and 48 seconds, so the energy is 81.
        // Were that remainder dropped at a count or at the restart, 10:04:00 would not yet bring
        // 82.
        for (var second = 0; second < 170; second += 7)
        {
            At($"10:{second / 60:00}:{second % 60:00}");
            Assert.False(EnergyTimeManager.CheckEnoughEnergy(82));
        }
        game.Restart();
        At("10:04:00");
        Assert.True(EnergyTimeManager.CheckEnoughEnergy(82));
        Assert.False(EnergyTimeManager.CheckEnoughEnergy(83));
    }

    [Fact]
    public void More_than_the_maximum_stays_and_does_not_grow()
    {
        ItemManager.SetPVPEnergy(50, CollectEnergy.Spin);
        At("12:00:00");
        EnergyTimeManager.CountEnergyTime();
        Assert.Equal(150, Energy);
        // Down to 90: from here on it grows, not since two hours ago.
        ItemManager.SetPVPEnergy(-60);
        At("12:02:00");
        EnergyTimeManager.CountEnergyTime();
        Assert.Equal(91, Energy);
    }

    [Fact]
    public void What_a_clan_mate_is_given_out_of_a_full_pool_does_not_come_back_at_once()
    {
        ItemManager.SetPVPEnergy(-20);
        At("11:00:00");
        EnergyTimeManager.CountEnergyTime();
        // The pool has been full since 10:40, and those idle hours must not count once Take makes
        // room: 100 - 10 stays 90.
        At("13:00:00");
        ClanAids.Of(Clan.ClanAidType._10_Energy).Take("");
        EnergyTimeManager.CountEnergyTime();
        Assert.Equal(90, Energy);
    }

    [Fact]
    public void The_wallet_of_a_screen_follows_the_clock()
    {
        new Canvas("Screen") { GoldInapp.Bar() }.Host.Place();
        ItemManager.SetPVPEnergy(-20);
        game.Run(1);
        At("10:06:00");
        game.Run(2);
        Assert.Equal(83, GoldInapp.Instance.energyPill.Value);
    }

    [Fact]
    public void Energy_is_paid_once_and_never_beyond_what_fits()
    {
        Crystals = 14;
        PopupBonusEnergy.Show();
        PopupBonusEnergy.Show();
        game.Settle();
        PopupBonusEnergy.Instance.ClickBuy(1);
        Assert.Equal((200, 4), (Energy, Crystals));
        PopupBonusEnergy.Instance.ClickBuy(1);
        game.Settle();
        Assert.Equal((200, 4, true), (Energy, Crystals, UIDialogBuyItem.hasInstance));
        // One press is for the dialog and one for the popup, so the two Show calls above must not
        // have stacked a second popup.
        game.PressBack();
        game.PressBack();
        Assert.False(PopupBonusEnergy.hasInstance || UIDialogBuyItem.hasInstance);

        Crystals = 100;
        // 200 + 750 = 950, and another 100 would pass the limit of 999, so the click must leave
        // the crystals alone too.
        ItemManager.SetPVPEnergy(750, CollectEnergy.Spin);
        PopupBonusEnergy.Show();
        PopupBonusEnergy.Instance.ClickBuy(1);
        Assert.Equal((950, 100), (Energy, Crystals));
    }

    [Fact]
    public void What_is_given_beyond_the_limit_comes_once_there_is_room()
    {
        ItemManager.SetPVPEnergy(800, CollectEnergy.Spin);
        InAppManager.Fulfil(new() { id = "1", product = "battlepass999", family = IapStatus.BattlePass }); // brings 200
        PopupBonusEnergy.Show();
        Assert.Equal((999, "999 + 101 / 100"), (Energy, PopupBonusEnergy.Instance.txtEnergy.Text));
        game.Restart();
        ItemManager.LendPVPEnergy(10); // a battle that takes none
        // 999 are held and 101 wait: 999 - 100 + 101 = 1000, so 1 goes on waiting and joins in
        // after the next 10 are spent, 999 - 10 + 1 = 990.
        ItemManager.SetPVPEnergy(-100);
        Assert.Equal(999, Energy);
        ItemManager.SetPVPEnergy(-10);
        Assert.Equal(990, Energy);
    }

    public static TheoryData<int, Action> Battles => new()
    {
        { 10, static () => MatchSearch.CheckEnergy() }, { 5, static () => Manager.Play(1) }, { 5, static () => new TournamentManager().OnPlayNowButtonClick() },
    };

    [Theory]
    [MemberData(nameof(Battles))]
    public void Who_lacks_it_hears_how_much_the_battle_takes(int energy, Action begin)
    {
        ItemManager.SetPVPEnergy(-98);
        begin();
        Assert.StartsWith($"A battle takes {energy}.", PopupBonusEnergy.Instance.txtTime.Text);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void Who_quits_at_once_has_both_paid_and_got_it_or_neither(bool isPaid)
    {
        Crystals = 14;
        PopupBonusEnergy.Show();
        game.Settle();
        if (isPaid)
            PopupBonusEnergy.Instance.ClickBuy(1);
        // No frame runs between the click and the restart, so payment and energy must both be
        // stored by the time ClickBuy returns.
        game.Restart();
        Assert.Equal(isPaid ? (200, 4) : (100, 14), (Energy, Crystals));
    }

    [Fact]
    public void Each_day_has_its_videos()
    {
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);
        _ = Calendar.Instance;
        game.Run(2);
        PopupBonusEnergy.Show();
        for (var i = 0; i < 12; i++)
        {
            PopupBonusEnergy.Instance.ClickVideo();
            game.Step(2);
        }
        Assert.Equal((300, 0), (Energy, ItemManager.GetRemainVideoEnergy()));
        // Kept in a local because a lambda that read MachineClock.Elapsed would end up calling
        // itself without end.
        var elapsed = MachineClock.Elapsed;
        (MachineClock.UtcNow, MachineClock.Elapsed) = (static () => new(2026, 3, 3, 10, 0, 0), () => elapsed() + 86_400);
        game.Run(2);
        Assert.Equal(10, ItemManager.GetRemainVideoEnergy());
    }

    /// <summary>
    /// The instant is worked out once and captured, so the clock stands still until the next call,
    /// however many frames run.
    /// </summary>
    static void At(string time)
    {
        MachineClock.Offset = static () => TimeSpan.Zero;
        var now = new DateTime(2026, 3, 2) + TimeSpan.Parse(time, System.Globalization.CultureInfo.InvariantCulture);
        MachineClock.UtcNow = () => now;
    }
}
