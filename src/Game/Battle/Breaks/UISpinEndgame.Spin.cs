/*
 * Draws a sector, books its prize and only then turns the wheel, so the animation shows a result
 * that already stands. ClickSpin starts StartSpin directly or through a reward video. Draw picks
 * indexQuay, counted from 1, Grant pays what Prizes holds there, and EndRotate opens the reward
 * popup. OnBegin must have set typeSpin and baseGold before, since both the rates and the prizes
 * depend on them.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

// A spin, from the draw to the prize, and the prize of each tenth.
public partial class UISpinEndgame
{
    public IEnumerator<Wait> StartSpin()
    {
        yield return Wait.Frame;
        // ClickSpin has checked this too, but a second start may have got in during the video or
        // the frame waited for; without this check it would pay twice.
        if (hasSpun)
            yield break;
        hasSpun = true;
        if (IsDestroyed)
        {
            // The wheel is gone, but the video was seen.
            indexQuay = Draw();
            UIRewardAll.ShowItem(Grant());
            yield break;
        }
        // From here on Hide only hurries the wheel and returns, until OnDestroyed clears the flag.
        ItemManager.isSpiningEndgame = true;
        if (UIGameplay.instance != null)
            AnalysticManager.VideoWatched(PlacementName.SpinEndGame);
        btnSpin.Host.SetActive(false);
        btnSpinFree.Host.SetActive(false);
        btnClose.Host.SetActive(false);
        btnSubBattle.Host.SetActive(false); // what it opens would stay behind when the wheel leads on
        bottomContent.SetActive(false);
        txtGoodLuck.Host.SetActive(true);
        indexQuay = Draw();
        Log.Info("indexQuay:" + indexQuay);
        ItemManager.SetProgress(1);
        progress.Show();
        // Paid before the turn, so a wheel destroyed halfway costs the player nothing. The list is
        // kept for EndRotate to show.
        var won = Grant();
        wheel.Turn(PrizeWheel.PlaceOf(indexQuay - 1, Sectors), () => EndRotate(won));
    }

    /// <summary>The reward popup calls it when the result of the tenth spin was claimed.</summary>
    public void CollectRewardProgress() => progress.Pay(1, Give);

    /// <summary>The first spins of a player are lucky ones.</summary>
    int Draw()
    {
        // Big and Stone are sectors counted from 1. Sector 6 holds three times baseGold in each
        // table, and sector 5 holds the stone in tables 3 and 4, the ones possible above
        // StoneLevel.
        const int LastBeginnerLevel = 20, StoneLevel = 43, Big = 6, Stone = 5;
        var roll = Rand.Range(0, 100);
        Log.Info("rate:" + roll);
        // At this level the table is normally the first, where CrystalSector holds twice baseGold
        // instead of crystals.
        if (IsFirst)
            return Once("FirstSpinEndgameGold", CrystalSector);
        if (ItemManager.PlayerLevel <= LastBeginnerLevel && WKEncryptedData.GetInt("FirstSpinEndgameAds") == 0)
            return Once("FirstSpinEndgameAds", Big);
        if (ItemManager.PlayerLevel > StoneLevel && WKEncryptedData.GetInt("FirstSpinEndgameStone") == 0)
            return Once("FirstSpinEndgameStone", Stone);
        var hasSubscription = WKEncryptedData.GetInt("Crystal_Subcription") == 1;
        var rates = typeSpin switch
        {
            1 => rateItem1,
            2 => hasSubscription ? rateItem2SubCrystal : rateItem2,
            3 => hasSubscription ? rateItem3SubCrystal : rateItem3,
            _ => rateItemCrystal,
        };
        // The rates are running totals, so the first one above the roll wins. With rateItem1 a
        // roll of 54 stops at 55, which is sector 3, and a roll of 55 goes on to 70, sector 4. The
        // last rate must stay 100, or a high roll would find nothing and give sector 0.
        var sector = Array.FindIndex(rates, rate => roll < rate) + 1;
        // Once the crystal limit is reached, sector 4 gives way to sector 2, which is gold in each
        // table.
        return sector == CrystalSector && ItemManager.GetTimeReceiveCrystal() >= ItemManager.max_crystal_bonus_video ? 2 : sector;

        static int Once(string key, int sector)
        {
            WKEncryptedData.SetInt(key, 1);
            return sector;
        }
    }

    /// <summary>Books the spin and gives its prize, and on the day's last one a gift.</summary>
    List<(TypeRewardAll Kind, int Amount)> Grant()
    {
        // One token goes to both the profile update and the prize, so the two records carry the
        // same id.
        var token = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnSpinEndGame(typeSpin, indexQuay, token);
        WKEncryptedData.AddInt(GAMESTATE.SPIN_ENDGAME_SUCCESS, 1);
        WKEncryptedData.AddInt(GAMESTATE.COUNT_VIDEO_BONUS_SUCCESS, 1);
        ItemManager.SetCountSpinEndgameSuccess(1);
        ItemManager.SetTurnDontWatchVideo(0);
        var prize = Prizes[indexQuay - 1];
        // Give answers the actual kind, so a random stone is listed as the one that was drawn.
        // Gold is already multiplied by baseGold in Prizes.
        var won = new List<(TypeRewardAll, int)> { (Give(prize, $"{typeSpin} - {indexQuay}", token), prize.Amount) };
        if (prize.Kind == CRYSTAL)
            ItemManager.SetTimeReceiveCrystal(ItemManager.GetTimeReceiveCrystal() + prize.Amount);
        if (UIGameplay.instance == null || UIGameplay.instance.uiDoubleGold is not { } offers)
            return won;
        offers.isShowSpinEndgame = false;
        offers.SetTime();
        // The counter was raised above and includes this spin, so equality holds on the very spin
        // that reaches the maximum.
        if (SpinsToday == SyncDataUtil.MAX_VIDEO_INGAME)
            won.Add((offers.RandomGiftMaxVideo(), 1));
        return won;
    }

    /// <summary>Answers what it was: of stones there are many kinds.</summary>
    static TypeRewardAll Give((TypeRewardAll Kind, int Amount) prize, string description, string token)
    {
        switch (prize.Kind)
        {
            case GOLD:
                GoldInapp.UpdateGold(prize.Amount, CollectGold.SpinEndgame, PVPType.PvP1vs1);
                break;
            case CRYSTAL:
                GoldInapp.UpdateCrystal(prize.Amount, CollectCrystal.SpinEndgame, description, true, token, TransactionSource.SpinEndgame);
                break;
            case ENERGY:
                ItemManager.SetPVPEnergy(prize.Amount, CollectEnergy.SpinEndgame);
                break;
            case TICKET_MINISHIP:
                ItemManager.SetTicketMiniship(prize.Amount, false, token, TransactionSource.SpinEndgame);
                break;
            case RANDOM_EVOLVE_STONE:
                return ClaimStone(token, TransactionSource.SpinEndgame);
        }
        return prize.Kind;
    }

    /// <summary>Strong players get the stones of the later ships.</summary>
    internal static TypeRewardAll ClaimStone(string token, TransactionSource source)
    {
        const int StrongPower = 200000;
        // Rolls below 30 give tier 1, below 50 tier 2, below 70 tier 3, up to 84 tier 4, the rest
        // tier 5. Strong players get five more: a roll of 50 means tier 3, or 8 for them.
        var tier = Rand.Range(0, 100) switch { < 30 => 1, < 50 => 2, < 70 => 3, <= 84 => 4, _ => 5 } + (ItemManager.combatPower > StrongPower ? 5 : 0);
        ItemManager.SetEvolveStone(tier, 1, token, source);
        AnalysticManager.Collect_Stone(tier, source.ToString());
        // Relies on the stone kinds following EVOLVE_STONE_1 without a gap, in the order of their
        // tiers.
        return EVOLVE_STONE_1 + tier - 1;
    }

    /// <summary>
    /// Runs when the wheel has stopped. Nothing is given here, only shown.
    /// </summary>
    void EndRotate(List<(TypeRewardAll Kind, int Amount)> won)
    {
        txtGoodLuck.Host.SetActive(false);
        WriteSpinsToday();
        UIRewardAll.ShowItem(won);
    }
}
