namespace Torvane;

/// <summary>What lies over the play field in every battle: boosters, fuel, the ship's temperature, damage numbers.</summary>
public partial class WKCanvasHUD : Component
{
    // The marks of the weapon's power
    public Color powerColorNormal = Ink.Cyan.Fade(0.5f), powerColorNormalSolid = Ink.Cyan;
    public Color powerColorOverCharge = Ink.Gold.Fade(0.5f), powerColorOverChargeSolid = Ink.Gold;

    /// <summary>Boosters used in this battle, each once: what turns time back can give one back.</summary>
    public List<BoosterType> resettableBoosters = [];

    public WKProgressBar progTimeFuel, progDragonfireBomb;
    public SceneObject timeFuelContainer, fxAtkBlockBoss;
    public Label txtDragonfireBomb;
    public Action<Touch> onBgPointerDown, onBgPointerUp;
    public float boosterMaxCd;

    [StandIn] public static void ShowDamageNumber(Vector2 position, long value) { }
    [StandIn] public static void ShowDamageNumberB(Vector2 position, long value) { }
    [StandIn] public void SetTemperature(float temperature, float goo) { }
    [StandIn] public void SetScreenColorTemp(TemperatureState state) { }
    [StandIn] public void UpdateBoosters() { }
    [StandIn] public void ShowBoosters(bool shown) { }
    [StandIn] public void ShowTimeFuel(bool shown) { }
    [StandIn] public void SetItemButtonAnchor(bool docked) { }
    [StandIn] public void ShowDialog(string text) { }
    [StandIn] public void HideUI(bool hide) { }
    [StandIn] public void PlayFxPvpAtkBlock() { }
    [StandIn] public void PlayFxPvpAtkTaken() { }

    public void AlignSkillCd() { }
}
