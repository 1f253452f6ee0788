using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// One player of the match at the head of the screen: how far he is,
/// what he flies, how much he can still take. What he does to others
/// is read out of his record here, and handed on to the battle.
/// </summary>
public partial class PVPPlayerInGame : Component
{
    const int SkinsOfAShip = 8;

    public WKUI_PvpPlayer playerUI;
    public Image shipIcon, frame;
    public Icon imgEvolve, crown;
    public SceneObject[] lifes = [];
    public Label wave, waveTime, nickname, txtCountChickenItem, evolved;

    public PvPPlayerData playerData;
    public int localPlayerPositionIndex, waveValue, lastShipIndex;
    public bool isUsingSkillPVP, isSkillForced, isSuperWingPVPEventFire, isModeChickenDinner;
    public float cbReflectEndTime, lastProtectAvailTime;

    // What the battle makes of it: place, and then ship, skin, evolve level and expert skill, or the wing, or drone, skin and evolve level.
    public Action<int, int, int, int, int> OpponentPVPSkinStartEvent;
    public Action<int> OpponentPVPSkinEndEvent;
    public Action<int, int> OpponentPVPSuperWingStartEvent;
    public Action<int, int, int, int> OpponentPVPDroneSkillStartEvent;

    static double Clock => PvPPhotonEventHandler.NetworkTime;

    static PvPGameManager Battle => PvPGameManager.pvpInstance;

    public int Position => localPlayerPositionIndex;

    public void InitPlayerUI() => playerUI.progImmune.Value = 0;

    public void Lead(bool isLeading)
    {
        if (crown.Host.ActiveSelf == isLeading)
            return;
        crown.Host.SetActive(isLeading);
        crown.Transform.PunchScale(0.5f, 0.5f, 4);
    }

    /// <param name="data">Null for one who has left.</param>
    public void SetData(PvPPlayerData data, bool isMatchStarted, int position)
    {
        (playerData, localPlayerPositionIndex) = (data, position);
        if (TrapManager.instance != null)
            TrapManager.instance.UpdatePvpPlayer(position, data);
        if (data == null)
        {
            if (isMatchStarted)
                Call(Text("txt_disconnected"), Ink.Danger);
            return;
        }
        if (data.wave > waveValue && waveValue > 0)
            wave.Transform.PunchScale(0.25f, 0.4f, 4);
        waveValue = data.wave;
        (wave.Text, waveTime.Text) = (Text("txt_match_wave", data.wave), Text("txt_match_time", data.waveTime));
        var isOut = data.isDefeat && MultiDialogWinLose.HasFallen(data);
        frame.Tint = frame.Tint.Fade(isOut ? 0.45f : 0.9f);
        if (data.isReplay)
            Call(Text("pvp_button_replay"), Ink.Green);
        else if (isOut)
            Call(Text("txt_defeated"), Ink.Gold);
        else
            Call(PvPPlayerProfile.SubStringName(SyncDataUtil.ShownName(data.name)), Ink.Ice);
        if (isMatchStarted)
        {
            CheckSkillPVPEvent(data, (data.ownedShip - 1) * SkinsOfAShip + data.shipSkill);
            CheckWing(data);
            if (data.skinDronePvP is 2 or 4 or 6)
                OpponentPVPDroneSkillStartEvent?.Invoke(position, data.dronePvP, data.skinDronePvP, data.droneEvolveLevel);
        }
        shipIcon.Picture = data.shipCostume != 0 ? IconConfig.GetShipCostumeSprite(data.ownedShip, data.shipCostume)
            : data.goldenShip != 0 ? IconConfig.GetShipSprite(data.ownedShip, "golden") : IconConfig.GetShipSkinSprite(data.ownedShip, data.shipSkill);
        for (var i = 0; i < lifes.Length; i++)
            lifes[i].SetActive(i < data.life);
        imgEvolve.Host.SetActive(data.evolveLevel > 0);
        evolved.Text = $"{data.evolveLevel}";
        playerUI.Show(data, ref lastProtectAvailTime, Clock);
        ReadCustomEvents(data);
        if (isModeChickenDinner)
            txtCountChickenItem.Text = $"x{data.countItem}";
    }

    protected override void OnWake()
    {
        isModeChickenDinner = PvpMultiverseManager.IsRunning(PvpMultiverseModeType.ChickenDinner);
        txtCountChickenItem.Host.SetActive(isModeChickenDinner);
    }

    void Call(string text, Color ink) => (nickname.Text, nickname.Tint) = (text, ink);

    /// <summary>
    /// A ship whose skin attacks others begins with that when it comes, and ends when another follows. One that is forced to strikes once, however often that is
    /// read.
    /// </summary>
    public void CheckSkillPVPEvent(PvPPlayerData data, int shipIndex)
    {
        var isChanged = shipIndex != lastShipIndex;
        var isForced = data.forceSkill && !isSkillForced;
        isSkillForced = data.forceSkill;
        var hasSkill = data.isPvpSkin || data.expertSkillPvP is 3 or 5 or 7;
        if (isChanged && (hasSkill || isUsingSkillPVP && data.expertSkillPvP == 0))
        {
            (lastShipIndex, isUsingSkillPVP) = (shipIndex, false);
            OpponentPVPSkinEndEvent?.Invoke(Position);
        }
        if (!(isChanged && hasSkill) && !isForced)
            return;
        isUsingSkillPVP = true;
        OpponentPVPSkinStartEvent?.Invoke(Position, data.ownedShip, data.shipSkill, data.evolveLevel, data.expertSkillPvP);
    }

    /// <summary>Once for each super power.</summary>
    void CheckWing(PvPPlayerData data)
    {
        playerUI.imgSuper.Host.SetActive(data.isSuperWingPVP);
        if (data.isSuperWingPVP)
            playerUI.imgSuper.Picture = cbReflectEndTime > Clock ? RewardLook.Of(PvPBooster.Support.Item).Icon : WingLook.Icon(data.wingPvP);
        if (data.isSuperWingPVP && !isSuperWingPVPEventFire)
            OpponentPVPSuperWingStartEvent?.Invoke(Position, data.wingPvP);
        isSuperWingPVPEventFire = data.isSuperWingPVP;
    }
}
