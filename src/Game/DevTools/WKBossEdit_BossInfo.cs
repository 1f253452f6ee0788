/*
 * Lets a developer change a boss's health, speeds and the health share of each part during a
 * fight, and writes the result as JSON. On beginning it makes one WKBossEdit_ModuleInfo panel per
 * part; the panels call back into SetModuleHP when a share moves and into OnModuleLock when one is
 * held. The shares live in the parts themselves, and the sliders are set from the boss in each
 * frame, so the boss and its parts hold the truth.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>For developers: tunes a boss by hand while one fights it, and writes down the result.</summary>
public sealed class WKBossEdit_BossInfo : Component
{
    public Label txtSliderHP, txtSliderAnim, txtSliderBullet;
    public Slider sliderHP, sliderAnim, sliderBullet;
    public WKBossController boss;
    public WKBossEdit_ModuleInfo[] moduleInfos = [];
    public Template prefabModuleInfo;
    public InputField ifExport;
    public float minDistH = 0.01f, maxDistH;       // the least and the most share of a part

    public void OnSliderHPChange(float value) => boss.SetHPMult(value);

    public void OnSliderAnimChange(float value) => boss.SetAnimSpeedMult(value);

    public void OnSliderBulletChange(float value) => boss.SetBulletSpeedMult(value);

    public void OnExport()
    {
        if (ifExport == null)
            return;
        ifExport.Text = GetConfig();
        Log.Info(ifExport.Text);
    }

    /// <summary>
    /// Each part is entered under its path from the boss down. Paths have to differ, as a second
    /// part with the same path would replace the first.
    /// </summary>
    public string GetConfig()
    {
        var modules = new JsonObject();
        foreach (var info in moduleInfos)
            modules[info.GetPath()] = new JsonObject { ["hp"] = info.module.parentHealthShare };
        return new JsonObject { ["hp"] = boss.healthMult, ["anim"] = boss.animSpeedMult, ["bullet"] = boss.bulletSpeedMult, ["modules"] = modules }.ToJsonString();
    }

    public WKBossEdit_ModuleInfo GetInfoFromMod(WKBaseModule module) => Array.Find(moduleInfos, info => info.module == module);

    /// <summary>One part gets another share, and those that are free share what is left as they did before.</summary>
    public void SetModuleHP(WKBossEdit_ModuleInfo panel, float share)
    {
        var part = panel.module;
        var paired = part.pairedModules;
        // Must be read before Give, which overwrites it.
        var before = part.parentHealthShare;
        Give(part, share);
        // What remains for the free parts, now and before; it counts on twins having had equal
        // shares. Say the part goes from 0.4 to 0.5 beside a locked 0.3 and free parts of 0.2 and
        // 0.1: left ends at 0.2 and leftBefore at 0.3, so the free ones get 0.133 and 0.067, still
        // two to one.
        var (left, leftBefore) = (1 - share, 1 - before * (paired.Length + 1));
        List<WKBossEdit_ModuleInfo> others = [];
        foreach (var info in moduleInfos)
        {
            if (info == panel || paired.Contains(info.module))
                continue;
            if (!info.IsLocked)
            {
                others.Add(info);
                continue;
            }
            left -= info.module.parentHealthShare;
            leftBefore -= info.module.parentHealthShare;
        }
        foreach (var twin in paired)
        {
            Give(twin, Math.Clamp(share, minDistH, maxDistH));
            left -= share;
        }
        foreach (var info in others)
            Give(info.module, Math.Clamp(left * info.module.parentHealthShare / leftBefore, minDistH, maxDistH));
    }

    /// <summary>How far each slider may go, now that others are held.</summary>
    public void OnModuleLock()
    {
        // Only what locked parts hold above the least share is taken off, because maxDistH already
        // leaves the least share for every part but one.
        var locked = moduleInfos.Where(static info => info.IsLocked).Sum(info => info.module.parentHealthShare - minDistH);
        var free = moduleInfos.Where(static info => !info.IsLocked).ToList();
        HashSet<WKBaseModule> counted = [];
        // Twins move together and so count as one unit. With fewer than two free units there is
        // nobody to take up a change, so the sliders are shut and the limits stay as they were.
        var units = 0;
        foreach (var info in free)
            if (counted.Add(info.module))
            {
                units++;
                counted.UnionWith(info.module.pairedModules);
            }
        foreach (var info in moduleInfos)
            info.sliderHP.Interactable = units >= 2 && !info.IsLocked;
        if (units < 2)
            return;
        foreach (var info in moduleInfos)
        {
            // A part and its twins divide the room between them. With five parts maxDistH is 0.96;
            // one locked at 0.3 takes off 0.29, so a part with one twin may reach (0.96 - 0.29 +
            // 0.01) / 2 = 0.34. Two of those, the 0.3 and two least shares make 1.
            var twins = info.module.pairedModules.Length;
            (info.minHP, info.maxHP) = (minDistH, (maxDistH - locked + minDistH * twins) / (twins + 1));
        }
    }

    protected override void OnBegin()
    {
        boss ??= InChildren<WKBossController>();
        prefabModuleInfo ??= Content.Load("WK/WKModuleInfo");
        var parts = boss.childModules;
        // The most one part can have while all the others keep the least.
        maxDistH = 1 - minDistH * (parts.Length - 1);
        moduleInfos = Array.ConvertAll(parts, part =>
        {
            var info = prefabModuleInfo.Make<WKBossEdit_ModuleInfo>(parent: Transform);
            (info.bossInfo, info.module, info.minHP, info.maxHP) = (this, part, minDistH, maxDistH / Math.Max(1, part.pairedModules.Length));
            return info;
        });
    }

    protected override void OnFrame()
    {
        if (boss == null)
            return;
        Show(sliderHP, txtSliderHP, $"TOTAL HP: {boss.maxHp}", boss.healthMult);
        Show(sliderAnim, txtSliderAnim, "ANIM SPD:", boss.animSpeedMult);
        Show(sliderBullet, txtSliderBullet, "BULLET SPD:", boss.bulletSpeedMult);

        static void Show(Slider slider, Label caption, string text, float value)
        {
            // Set quietly, so that showing a value does not count as the developer moving the
            // slider.
            slider.SetQuietly(value);
            var percent = (value * 100).ToString("0.0", CultureInfo.InvariantCulture);
            // A text that ends in a colon takes the percentage as its value; the health line
            // already has a number, so there it goes in brackets.
            caption.Text = text[^1] == ':' ? $"{text} {percent}%" : $"{text} ({percent}%)";
        }
    }

    /// <summary>It stays as badly hurt as it was.</summary>
    void Give(WKBaseModule part, float share)
    {
        // The ratio is taken before maxHp changes: a part at 30 of 100 that now gets 50 is left
        // with 15.
        var health = part.hp / part.maxHp;
        part.maxHp = boss.maxHp * share;
        part.hp = health * part.maxHp;
        part.parentHealthShare = share;
    }
}
