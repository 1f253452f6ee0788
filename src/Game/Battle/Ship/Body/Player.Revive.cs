namespace Torvane;

/// <summary>How the ship comes back: after a revive, and after each death of the tutorial. A bubble guards it for a while, and it blinks.</summary>
public partial class Player
{
    const string FirstTutorial = "firstTutorialPass";
    const float TutorialDeath = 1, BlinkRate = 7;

    public SceneObject safeZone, secondBubble;
    public Routine DeActiveSafe;
    public bool fade;                           // a revive still protects the ship
    public float fadeTime = 2;
    public bool isDieOnTutorial;
    public Routine mIVibrate;

    /// <summary>The player has never finished the tutorial.</summary>
    public static bool IsFirstToutorial()
    {
        Log.Info("IsFirstToutorial..");
        return WKEncryptedData.GetInt(FirstTutorial) == 0 && DecodeData.Get(GAMESTATE.LEVEL) == 0;
    }

    public static void PassFirstToutorial()
    {
        GameContext.Instance.isTutorial = false;
        ItemManager.powerUp = ItemManager.superPower = false;
        ItemManager.numPower = ItemManager.numSuper = 0;
        KeepFirstTutorial();
    }

    /// <summary>It is won for good, also if the player leaves from its result.</summary>
    public static void KeepFirstTutorial()
    {
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 1, 1);
        WKEncryptedData.SetInt("Level", 2);
        DecodeData.Set(GAMESTATE.LEVEL, 2);
        WKEncryptedData.SetInt(FirstTutorial, 1);
        Log.Info("firstTutorialPass " + WKEncryptedData.GetInt(FirstTutorial));
    }

    /// <summary>Nothing can hurt the ship, and a bubble shows it.</summary>
    /// <param name="dur">0 is the usual time.</param>
    public void ActiveSafeZone(float dur)
    {
        if (dur == 0)
            dur = safeZoneDur;
        SetInvul(dur);
        CancelAll();
        Log.Info("Active");
        ShowSafeZone();
        LastBlinks.Before(dur, safeZone);
        Halt(DeActiveSafe);
        DeActiveSafe = Run(WaitHideSafe(dur));
    }

    /// <summary>One more life, beside any that the ship has.</summary>
    public static void GainLife()
    {
        Sortie.Now.lives++;
        if (Instance != null)
            Instance.ShowSafeZone();
    }

    /// <summary>The bubble round the ship. It stays as long as there is an extra life, and a second one lies round it while there are two.</summary>
    public void ShowSafeZone(bool isSafe = true)
    {
        if (safeZone == null)
        {
            Log.Error("safeZone nullllllllllllllllll");
            return;
        }
        safeZone.SetActive(isSafe || ItemManager.life);
        secondBubble?.SetActive(Sortie.Now.lives > 1);
    }

    /// <summary>The battle goes on after a real death. Its manager has shown the ship again.</summary>
    public void Relife(float invulDur)
    {
        ChangeMiniShip(Battle.Mode.OwnDrone);
        temperature = TEMPERATURE_DEFAULT;
        playerCtrl.RemoveAllDebuffs();
        playerCtrl.SetDefaut();
        fade = true;
        checkActive = false;
        ActiveSafeZone(invulDur);
        fadeTime = invulDur;
        After(invulDur, () => ShowSafeZone(false));
        isDie = false;
        SoundManager.Instance.PlaySoundFx("Revive");
        if (ship9LaserContainer != null)
            ship9LaserContainer.LocalPosition = default;
        UpdatePowerText();
        TellBosses(isDead: false);
        Run(ShieldPulse());
        StartSquadBigBoy();
        QueueEvolve(false);
        playerCtrl.isPlayingTransAnim = false;
        if (Battle.Mode.HasRunArms)
            RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>(0)?.PlayIntroAnim?.Invoke();
        if (ItemInGamePlay.Instance is { objShied: { ActiveSelf: true } shield })
        {
            ItemManager.isInvi = false;
            shield.SetActive(false);
        }
        WKMinigame_ConvoyDefense.instance?.OnPlayerRevived();
        if (playerCtrl.typeBull == Ship10 && ship10Controller is { isRelife: true })
            ship10Controller.ReStartSkill();
    }

    /// <summary>The ship explodes and is back a second later.</summary>
    public void DieOnTutorial()
    {
        isDieOnTutorial = true;
        // The ship is hidden at once, which would end its own routines.
        Battle.Halt(mIVibrate);
        mIVibrate = Battle.Run(IVibrate());
        PlayDeadExplosion(false, "tutorial");
        savePosition = Transform.Position;
        Hide();
        if (Time.Scale == 0.1f)
            RealiveOnTutorial();
        else
            After(TutorialDeath, RealiveOnTutorial);
    }

    public void RealiveOnTutorial()
    {
        isDieOnTutorial = false;
        Transform.Position = savePosition;
        Battle.countMove = ShipFlight.InPlay;
        Host.SetActive(true);
        ActiveSafeZone(0);
        Run(ShieldPulse());
    }

    /// <summary>A life is lost, and nothing hurts the ship for a moment.</summary>
    public void EndLife() => SetInvul(AfterLife);

    /// <summary>The moment is over.</summary>
    public void EndLife2()
    {
        if (Battle.Mode.IsEndless)
            ShowSafeZone(false);
        SetHtc(true);
    }
}
