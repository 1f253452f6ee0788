/*
 * Shows one boss part's health over that part, with a slider for its share and a box to lock it.
 * WKBossEdit_BossInfo makes the panel and hands it its part and limits, which must be set before
 * it begins. The panel only clamps and passes on what is moved; the sharing out is done by
 * bossInfo.
 */
using System.Globalization;

namespace Torvane;

/// <summary>For developers: the share that one part has of its boss's health. It hangs over that part.</summary>
public sealed class WKBossEdit_ModuleInfo : Component
{
    public WKBossEdit_BossInfo bossInfo;
    public WKBaseModule module;
    public WKStickGUItoWorld sticker;
    public Toggle toggleLock;
    public Slider sliderHP;
    public Label txtInfo;
    public string mName, path;
    public float minHP = 0.01f, maxHP = 1;

    public bool IsLocked => toggleLock.IsOn;

    /// <summary>
    /// Twins are locked and freed together. Their boxes are set quietly, so that they do not call
    /// this method in turn, and OnModuleLock comes last because it counts all the locks and has the
    /// final word on which sliders move.
    /// </summary>
    public void OnToggleLock(bool isLocked)
    {
        sliderHP.Interactable = !isLocked;
        foreach (var twin in module.pairedModules)
            if (bossInfo.GetInfoFromMod(twin) is { } info)
            {
                info.toggleLock.SetQuietly(isLocked);
                info.sliderHP.Interactable = !isLocked;
            }
        bossInfo.OnModuleLock();
    }

    public void OnSliderHPChange(float value)
    {
        // A value past the limits is put back on the slider as well: with a maxHP of 0.34, a pull
        // to 0.5 gives 0.34.
        var allowed = Math.Clamp(value, minHP, maxHP);
        if (allowed != value)
            sliderHP.SetQuietly(allowed);
        SetHP(allowed);
    }

    public void SetHP(float share) => bossInfo?.SetModuleHP(this, share);

    /// <summary>From the boss down.</summary>
    public string GetPath()
    {
        if (path != null)
            return path;
        path = module.Host.Name;
        // Climbs until the boss's own name has been put in front, as in "Boss/Body/Wing", or to
        // the root if the part has no boss. The finished path is kept, so later renaming does not
        // change it.
        for (var at = module.Transform.Parent; at != null; at = at.Parent)
        {
            path = $"{at.Host.Name}/{path}";
            if (at == module.parentBossController?.Transform)
                break;
        }
        return path;
    }

    protected override void OnBegin()
    {
        mName = module.Host.Name.Replace("flash", "", StringComparison.Ordinal).ToUpperInvariant();
        // The panel follows the part itself, or a new point at the centre of its hit box if it has
        // one.
        sticker ??= Host.GetOrAddComponent<WKStickGUItoWorld>();
        // Two wings turn about one point, but are hit in different places.
        sticker.targetWorldObject = module.hitBox == null
            ? module.Transform
            : new SceneObject("Panel", at: module.hitBox.Offset).Place(module.Transform).Transform;
    }

    protected override void OnFrame()
    {
        if (module == null)
            return;
        // Worked out from the health itself, so 250 of a boss's 1,000 reads 25.0.
        var share = (module.maxHp * 100 / bossInfo.boss.maxHp).ToString("0.0", CultureInfo.InvariantCulture);
        txtInfo.Text = $"<color=#00ffff>{mName}</color>\nHP: {module.maxHp:0} ({share}%)";
        sliderHP.SetQuietly(module.parentHealthShare);
    }

    [Template("WK/WKModuleInfo")]
    static SceneObject Build()
    {
        // Made first, so that the controls below can call its methods and be stored in its fields.
        var info = new WKBossEdit_ModuleInfo();
        return new Well(190, 96)
        {
            info,
            new Label("", 15, Ink.Ice, 126, 40).At(-26, 22).Out(out info.txtInfo),
            new SliderBar(170, 0, info.OnSliderHPChange).At(0, -18).Out(out info.sliderHP),
            new CheckBox("", changed: info.OnToggleLock, width: 62).At(66, 24).Out(out info.toggleLock),
        }.Host;
    }
}
