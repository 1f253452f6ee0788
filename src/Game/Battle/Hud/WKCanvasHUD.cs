namespace Torvane;

/// <summary>What lies over the play field in every battle: boosters, fuel, the ship's temperature, what a boss says, damage numbers.</summary>
public partial class WKCanvasHUD : Component
{
    // The marks of the weapon's power
    public Color powerColorNormal = Ink.Cyan.Fade(0.5f), powerColorNormalSolid = Ink.Cyan;
    public Color powerColorOverCharge = Ink.Gold.Fade(0.5f), powerColorOverChargeSolid = Ink.Gold;

    public ExpertItemHUDSlot[] expertItems = [];
    public SceneObject swapShip;
    public SceneObject[] swapIcons = [];    // one of the two is shown
    public int swapShipEvent = 67;          // the first big event in which ships can be swapped
    public int swapToShipSkin = 12, swapToShipCostume = 1;

    // What a boss says
    public Label txtDialog;
    public Animator animDialog;
    public float dialogSpeed = 1;

    public SceneObject fxAtkBlock, fxAtkTaken;
    public Particles fxAtkBlockBoss;

    public WKProgressBar progDragonfireBomb;
    public Label txtDragonfireBomb;

    /// <summary>The finger came down on the play field, or left it.</summary>
    public Action<Touch> onBgPointerDown, onBgPointerUp;

    CanvasGroup group;
    bool isFieldPressed;

    static GameManager Battle => GameManager.Instance;

    protected override void OnBegin()
    {
        pvpStartTime = -1;
        if (cgFuelBG != null)
            cgFuelBG.Transform.LocalScale = maxTimeFuelBGScale;
        UpdateBoosters();
        ShowBoosters(true);
        boosterSizeSide.Y = PvpConfig.instance.boosterSideW;
        if (swapShip != null)
            swapShip.SetActive(ItemManager.isTryNowEvent && swapShipEvent <= GAMESTATE.version
                && ItemManager.shipTryNow == swapToShipSkin + 1 && ItemManager.costumeTryNow.Ship == swapToShipCostume + 1);
    }

    protected override void OnFrame()
    {
        if (!isButtonDocked && !IsOffering)
            ButtonFollowShip();
        WatchKeys();
        if (animDialog != null && Time.Scale != 0)
            animDialog.Speed = dialogSpeed / Time.Scale; // slow motion does not slow what is said
        WatchField();
    }

    protected override void OnPhysicsStep() => RefreshPvPBoosterCd();

    protected override void OnLateFrame()
    {
        if (!needUpdateTemp)
            return;
        needUpdateTemp = false;
        ShowTemperature(_tempInFrame, _gooInFrame);
    }

    public void ShowDialog(string text)
    {
        const float Shown = 2.5f; // of its clip
        if (txtDialog == null)
            return;
        txtDialog.Text = text;
        dialogSpeed = Math.Min(1, Shown / TimeToRead(text));
        animDialog.Play("UI_Show", 0);
    }

    public void HideUI(bool hide)
    {
        if (group == null)
            group = Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();
        group.Alpha = hide ? 0 : 1;
    }

    public void PlayFxPvpAtkBlock()
    {
        Run(Restart(fxAtkBlock));
        if (fxAtkBlockBoss != null)
            fxAtkBlockBoss.Play();
    }

    public void PlayFxPvpAtkTaken() => Run(Restart(fxAtkTaken));

    public void AlignSkillCd() { }

    /// <summary>Tries the event's ship in its other look.</summary>
    public void OnClickSwapShip()
    {
        var ship = Player.Instance;
        if (ship == null || ship.IsDeath)
            return;
        var isCostume = swapIcons[0].ActiveSelf;
        swapIcons[0].SetActive(!isCostume);
        swapIcons[1].SetActive(isCostume);
        var type = isCostume ? swapToShipCostume : swapToShipSkin;
        ship.ChangePlayer(type);
        ItemManager.shipTryNow = type + 1;
        var level = UIGameplay.instance.levelEvolveTry;
        if (level != ItemManager.evolveLevel[type])
        {
            ItemManager.evolveLevel[type] = level;
            if (level > 0)
                ship.QueueEvolve(false);
        }
        UIGameplay.instance.RefreshTrySkill();
    }

    static IEnumerator<Wait> Restart(SceneObject effect)
    {
        if (effect == null)
            yield break;
        effect.SetActive(false);
        yield return Wait.Frame;
        effect.SetActive(true);
    }

    /// <summary>The field itself takes no presses: the ship must see the finger too.</summary>
    void WatchField()
    {
        if (Input.PointerDown && !Pointer.Taken)
        {
            isFieldPressed = true;
            onBgPointerDown?.Invoke(FieldTouch);
        }
        if (!isFieldPressed || Input.PointerHeld)
            return;
        isFieldPressed = false;
        onBgPointerUp?.Invoke(FieldTouch);
    }

    Touch FieldTouch => new(Host, Input.Pointer, Input.Pointer, Vector2.Zero);
}
