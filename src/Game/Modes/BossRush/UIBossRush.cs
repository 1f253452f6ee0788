/*
 * Leads the player from the menu card through the choice of a level to the start of a fight.
 * OnBegin gives back turns of broken-off fights and calls Join, and a good answer lets Fill set
 * lvBossCurrent and draw the screen. Both play buttons go through MayPlay and Pay before
 * PlayBossRush spends the turn. That either loads the fight or, with instant on, settles the level
 * as won on the spot and joins again. The choice travels to the fight in static fields of
 * NewbieEventManager, such as bossRushLevel and isBossRushVideo.
 */
using static Torvane.NewbieEventManager;

namespace Torvane;

/// <summary>
/// The boss rush between its fights: the player's league, the ladder of
/// bosses at five strengths each, and the ship and the two drones that fly
/// there. It asks the service first, and stays empty without an answer.
/// </summary>
public sealed partial class UIBossRush : Component
{
    const string Scene = "BossRushHome", TurnMode = "rush";
    /// <summary>
    /// Free, Crystal and Video are the kinds of turn. BattleFare notes them with a fight and hands
    /// them back in TakeTurnBack, perhaps after a restart, so their numbers must not change.
    /// </summary>
    const int FromLevel = 12, Free = 0, Crystal = 1, Video = 2;

    public static readonly string[] strLeague = ["title_rank_bronze", "title_rank_silver", "title_rank_gold", "txt_crystal", "title_rank_diamond"];

    /// <summary>The level that is shown, from 0, and the highest that may be played, from 1.</summary>
    public int indexSelect, lvBossCurrent;

    /// <summary>
    /// The first blocks further clicks from the start of a turn until an instant win is closed. The
    /// second holds whether a season was running at the last look of FollowDays.
    /// </summary>
    bool isStarting, isSeasonOn;

    (int Free, int Crystal, int Video) shownTurns;

    static (int Free, int Crystal, int Video) Turns => (GetBossRushFreeTurn(), GetBossRushCrystalTurn(), GetBossRushVideoTurn());

    int Level => indexSelect + 1;

    BossRushSO.BossInfo Boss => bossRushSO.BossOf(Level);

    /// <summary>A level that was won before can be won again for crystals, without a fight.</summary>
    bool MayUseInstant => WKEncryptedData.GetInt(GAMESTATE.BOSS_RUSH_HIGHEST_LV_BEAT) >= Level && ItemManager.vip >= GameplayConfig.instance.brivl;

    bool IsInstant => MayUseInstant && WKEncryptedData.GetInt(GAMESTATE.BOSS_RUSH_USE_INSTANT) > 0;

    int InstantCost => IsInstant ? GameplayConfig.instance.bric : 0;

    /// <summary>What the next turn costs once the free ones are used.</summary>
    static int TurnCost => bossRushSO.crystalPlayCost[Math.Clamp(10 - GetBossRushCrystalTurn(), 0, bossRushSO.crystalPlayCost.Length - 1)];

    /// <summary>
    /// The price of instant comes on top, even on a free turn. For the turn itself, 9 crystal turns
    /// left give the index 10 - 9 = 1 and the cost 8; 8 left give the index 2 and the cost 12.
    /// </summary>
    int Price => InstantCost + (GetBossRushFreeTurn() > 0 ? 0 : TurnCost);

    [Card(Shelf.Solo, 50), Card(Shelf.Events, 30)]
    static PlaceCard Card() => new("btn_boss_rush", Show)
    {
        FromLevel = FromLevel, Palette = "card-purple", Picture = static () => Portrait.OfBoss(bossRushSO.BossOf(Next).Path, 220, 170),
        Line = static () => Text(static () => (IsSeasonKnown ? $"{Text("txt_season_x", GetBossRushSeason())} · " : "") + bossRushSO.BossOf(Next).Name),
        Sign = static () => GAMESTATE.raidLeague.claimable ? 1 : -Math.Sign(GetBossRushFreeTurn()),
        Left = IsSeasonKnown ? static () => GAMESTATE.raidLeague.Left : null,
    };

    /// <summary>The level that waits. Until his first fight of a season it is at least the one with which the service will let him begin.</summary>
    static int Next =>
        IsSeasonKnown && GAMESTATE.raidLeague.point > 0 ? GetBossRushLevel() : Math.Max(GetBossRushLevel(), bossRushSO.FirstOf(ItemManager.PlayerLevel));

    /// <summary>
    /// True while the end that the last join reported still lies ahead.
    /// </summary>
    static bool IsSeasonKnown => GAMESTATE.raidLeague.Left > TimeSpan.Zero;

    /// <summary>For the lists that tell of it.</summary>
    public static void AskForSeason(Action whenKnown)
    {
        // The callback is not called when the season is known already, when the player is below
        // level 12, or when the join fails.
        if (!IsSeasonKnown && ItemManager.PlayerLevel >= FromLevel)
            BossRushRequests.JoinBossRush(isJoined =>
            {
                if (isJoined && IsSeasonKnown)
                    whenKnown();
            });
    }

    public static void Show() => WaitScene.LoadScene(Scene);

    protected override void OnBegin()
    {
        SoundManager.instance.PlayMenuMusicBg();
        // Before Join, so that the turns given back are already counted when the screen is filled.
        // The price tag below must exist by then too, as SetInfoTurn writes to it.
        TakeTurnBack();
        btnVideo.row.Add(new Image("ui/well", 92, 58) { new PriceTag("crystal", 0, 30).Out(out videoCost) });
        if (Turns.Video > 0)
            AnalysticManager.VideoPopupShow(PlacementName.BossRush);
        Join();
        Every(1, 1, FollowDays);
    }

    /// <summary>A new day brings new turns, and a new week another season.</summary>
    void FollowDays()
    {
        // Joins only at the moment when a running season has ended. The flag is renewed at the
        // end, so a join that fails is not repeated each second.
        if (isSeasonOn && !IsSeasonKnown)
            Join();
        else if (content.Active && shownTurns != Turns)
            SetInfoTurn();
        isSeasonOn = IsSeasonKnown;
    }

    /// <summary>Gives back the turn of a fight that the program did not survive.</summary>
    static void TakeTurnBack()
    {
        foreach (var (kind, hadPrice) in BattleFare.TurnsBack(TurnMode))
        {
            // The turn goes back before TurnCost is read, so that the price is the one that was
            // paid. A turn bought with 9 left cost 8; read with 8 left, it would be 12.
            SpendTurn(kind, back: true);
            if (kind == Crystal && !hadPrice) // earlier versions did not write it down
                GoldInapp.UpdateCrystal(TurnCost, CollectCrystal.BossRush, "", true, WKUtils.NewId_FromRandomLong(), TransactionSource.BossRush);
        }
    }

    public void Join()
    {
        wait.Host.SetActive(true);
        BossRushRequests.JoinBossRush(isJoined =>
        {
            // The answer may come after the player has left the screen, and then there is nothing
            // to fill.
            if (this == null)
                return;
            wait.Host.SetActive(false);
            content.SetActive(isJoined);
            nobody.SetActive(!isJoined);
            if (isJoined)
                Fill();
        });
    }

    void Fill()
    {
        // Whoever wins an old level again stays there.
        if (lvBossCurrent != GAMESTATE.raidLeague.lvBoss)
            indexSelect = (lvBossCurrent = GAMESTATE.raidLeague.lvBoss) - 1;
        // Being allowed to play level 6 means that level 5 was beaten. The mark is only raised
        // here, so beaten levels stay open to instant wins when a season begins lower.
        if (WKEncryptedData.GetInt(GAMESTATE.BOSS_RUSH_HIGHEST_LV_BEAT) < lvBossCurrent - 1)
            WKEncryptedData.SetInt(GAMESTATE.BOSS_RUSH_HIGHEST_LV_BEAT, lvBossCurrent - 1);
        if (DecodeData.Get(GAMESTATE.BOSS_RUSH_SHIP, -1) < 0) // who has taken his ship off finds all as he left it
        {
            SetBossRushShip(UIBossRushPicker.Strongest);
            foreach (var (slot, drone) in UIBossRushPicker.StrongestDrones.Take(2).Index())
                SetBossRushDrone(slot, drone);
        }
        SetInfoLeague();
        SetInfoShipDrone();
        SetInfoBoss();
        if (GAMESTATE.raidLeague.claimable)
            UIBossRushLeagueInfo.Show(isClaim: true);
    }

    public void ClickNext() => Browse(1);

    public void ClickBack() => Browse(-1);

    void Browse(int by)
    {
        // Levels above lvBossCurrent can be looked at too; they are drawn as locked, and MayPlay
        // refuses them.
        indexSelect = Math.Clamp(indexSelect + by, 0, SyncDataUtil.MAX_BOSS_RAID_LV - 1);
        SetInfoBoss();
    }

    public void OnToggleInstant(bool isOn)
    {
        WKEncryptedData.SetInt(GAMESTATE.BOSS_RUSH_USE_INSTANT, isOn ? 1 : 0);
        SetInfoTurn();
    }

    public void ClickShip() => UIBossRushPicker.Show(UIBossRushPicker.Ship);

    public void ClickDrone(int slot) => UIBossRushPicker.Show(slot);

    public void ClickLeagueRank()
    {
        UIWating.Show();
        BossRushRequests.ReadTopBossRush(reply =>
        {
            UIWating.Hide();
            if (reply?.arr == null)
                ToastManager.Show(Text("msg_ranking_failed"));
            else
                UIBossRushLeague.Show(reply.arr, reply.r);
        });
    }

    /// <summary>A free turn, or one for crystals.</summary>
    public void ClickPlayCrystal()
    {
        if (!MayPlay())
            return;
        // Pay comes last in this chain, so no crystals are taken when the turns are used up.
        var kind = GetBossRushFreeTurn() > 0 ? Free : Crystal;
        if (kind == Crystal && GetBossRushCrystalTurn() <= 0)
            ToastManager.Show(Text("msg_out_of_turn"));
        else if (Pay(Price))
            PlayBossRush(kind);
    }

    public void ClickPlayVideo()
    {
        if (!MayPlay())
            return;
        if (GetBossRushVideoTurn() <= 0)
        {
            ToastManager.Show(Text("msg_out_of_turn"));
            return;
        }
        // Asked before the video, so that nobody watches one and then lacks the crystals for
        // instant. Pay still decides afterwards, since the balance can change meanwhile.
        if (!GoldInapp.CheckCrystal(InstantCost))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(InstantCost);
            return;
        }
        AnalysticManager.VideoPopupClick(PlacementName.BossRush);
        RewardVideo.Play(PlacementName.BossRush, PlayForVideo());
    }

    IEnumerator<Wait> PlayForVideo()
    {
        yield return Wait.Frame;
        AnalysticManager.VideoWatched(PlacementName.BossRush);
        // If the screen is gone or the payment fails, the turn is not spent.
        if (this != null && Pay(InstantCost))
            PlayBossRush(Video);
    }

    bool MayPlay()
    {
        if (isStarting)
            return false;
        if (GetBossRushShip() == 0)
        {
            ToastManager.Show(Text("msg_select_ship"));
            ClickShip();
        }
        else if (Level > lvBossCurrent)
            ToastManager.Show(Text("msg_pass_previous"));
        else
            return true;
        return false;
    }

    static bool Pay(int crystals)
    {
        if (crystals == 0 || GoldInapp.TryPayCrystal(crystals, SpendCrystal.BossRush, WKUtils.NewId_FromRandomLong(), TransactionSource.BossRush))
            return true;
        UIDialogBuyItem.ShowNotEnoughCrystal(crystals);
        return false;
    }

    static void SpendTurn(int kind, bool back = false)
    {
        // These setters add what they are given, so -1 spends a turn and 1 returns it.
        Action<int> add = kind switch { Free => SetBossRushFreeTurn, Crystal => SetBossRushCrystalTurn, _ => SetBossRushVideoTurn };
        add(back ? 1 : -1);
    }

    /// <summary>
    /// Expects that MayPlay has agreed and the price is paid. The number of the boss follows from
    /// the level: level 8 gives (8 - 1) / 5 + 1 = 2, the second boss.
    /// </summary>
    void PlayBossRush(int kind)
    {
        isStarting = true;
        Sortie.Renew();
        var price = kind == Crystal ? TurnCost : 0; // the next one may cost something else
        SpendTurn(kind);
        (bossRushLevel, bossRushNum, bossRushType, isBossRushVideo) = (Level, (Level - 1) / BossRushSO.Strengths + 1, (int)Boss.typeBoss, kind == Video);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.RaidLeague, ClanConfig.instance.rlcp);
        AnalysticManager.BossRushPlay(Level);
        if (!IsInstant)
        {
            // The stored ship counts from 1, startShip from 0.
            ItemManager.startShip = GetBossRushShip() - 1;
            ItemManager.stageMiniSelect = Boss.index;
            BattleFare.Lend(ItemManager.costEnergyCampaign);
            // Notes the kind and the price of the turn, from which TakeTurnBack can undo it if the
            // fight is broken off.
            BattleFare.TakeTurn(TurnMode, kind, TypeRewardAll.CRYSTAL, price);
            WaitScene.LoadScene("LoadingBossRush");
            return;
        }
        // In a fight BossRushGameManager clears this after its pause; here no fight follows, so it
        // is cleared at once.
        isBossRushVideo = false;
        ItemManager.LendPVPEnergy(ItemManager.costEnergyCampaign);
        var coins = UIBossRushEndgame.Settle(isWin: true, 1, 0);
        NewQuestManager.CountBattle(GamePlayMode.BossRush);
        List<int> kinds = [(int)TypeRewardAll.BOSS_RUSH_COIN], amounts = [coins];
        ShowRandomLetter(true, false, null);
        if (Boss.typeBoss == BossRushSO.BossRushType.BigBoss)
            OnlineQuestManager.CountBoss(Boss.index);
        // Kinds and amounts belong together by their place, so both lists grow together, and only
        // when there are medals to show.
        if (ShortResult.TakeMedals(() => ItemManager.GetMedalByBoss(Boss.index, 0)) is > 0 and var medals)
        {
            kinds.Add((int)TypeRewardAll.BOSS_MEDAL);
            amounts.Add(medals);
        }
        UIRewardAll.ShowItem(kinds, amounts, onClickClose: () =>
        {
            // Only now may another turn begin. Join fetches the new state, and Fill moves to the
            // next level if the service has raised it.
            isStarting = false;
            Join();
        });
    }
}
