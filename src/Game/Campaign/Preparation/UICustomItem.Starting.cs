namespace Torvane;

// The way into the battle. Energy and boosters are paid for at its very end, when nothing can come between any more.
public partial class UICustomItem
{
    int Energy => !isEndless ? ItemManager.costEnergyCampaign : GameManager.HasSavedRun ? 0 : ItemManager.costEnergyEndless;

    public void ClickStart()
    {
        ItemManager.BlockRecieptNot();
        if (!EnergyTimeManager.CheckEnoughEnergy(Energy))
        {
            PopupBonusEnergy.Show(Energy);
            return;
        }
        if (!isEndless)
            StartCampaign();
        else if (GameManager.HasSavedRun)
            DialogConfirm.Show(Text("msg_you_want_continue"), ContinueRun, ForgetRun, bgCallNo: false);
        else
            BeginRun();
    }

    /// <summary>Begins the level, if the player may play it at this difficulty.</summary>
    public void PlayCampaign()
    {
        ItemManager.BlockRecieptNot();
        if (WhyClosed() is { } reason)
            ToastManager.Show(reason);
        else if (!HasStars)
            UINotEnoughStar.Show(ItemManager.GetAllCurrentStar(), conditionStar);
        else
            Begin("Loading", ItemManager.costEnergyCampaign, () =>
            {
                (GAMESTATE.recordlevelPlay, GAMESTATE.scrollLevelFirstTime) = (Level, false);
                var ship = PlayerController.Instance != null ? PlayerController.Instance.typeBull + 1 : 1;
                AnalysticManager.PlayCampaignType(Level, GameManager.difficultLevelCampaign, ship);
            });
    }

    /// <summary>Keeps what the battle begins with for the next time.</summary>
    public void RecordItemInGame()
    {
        boosters.Record();
        UIChooseSpaceship.Record(!isEndless);
    }

    /// <summary>
    /// Now and then a player who does not get on is shown what would help, and may still start after that. He has asked for it by his losses, so that the offers
    /// and invitations of the day keep their turn.
    /// </summary>
    void StartCampaign()
    {
        if (ItemManager.rateRecommendPopup < Rand.Range(0, 101))
        {
            PlayCampaign();
            return;
        }
        var ship = ShipRecommender.GetRecommendShipOnStart(Level, GameManager.difficultLevelCampaign, ItemManager.startShip);
        var isSkin = ShipRecommender.IsShouldRecommendCard(Level);
        if (!isSkin && ship < 1 || UIGameplay.instance != null || !ItemManager.IsOfferAllowed(this))
        {
            PlayCampaign();
            return;
        }
        ItemManager.isRecommendShowFirst = false;
        if (!isSkin)
            ItemManager.shipRecommend = ship;
        UIRecommnedGun.Show(isSkin ? TypeRecommend.SKIN : TypeRecommend.SHIP);
    }

    void Begin(string scene, int energy, Action first)
    {
        if (!IsShowed)
            return;
        isClickPlay = true;
        Hide(() =>
        {
            first();
            RecordItemInGame();
            BattleFare.Pay(energy, UIChooseSpaceship.TakePass(), boosters.Take());
            WaitScene.LoadScene(scene);
        });
    }
}
