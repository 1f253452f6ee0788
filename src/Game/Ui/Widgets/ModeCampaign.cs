namespace Torvane;

/// <summary>Names the difficulty of a level or a boss, or the special mission that is flown.</summary>
public class ModeCampaign : Component
{
    static readonly Color red = new(1, 0, 0), yellow = new(1, 0.92156863f, 0.015686275f);

    /// <summary>By difficulty; the first keeps the label's own.</summary>
    static readonly Color?[] colors = [null, yellow, red];

    protected override void OnBegin()
    {
        Host.SetActive(GameManager.levelScene != 0 && GameManager.Instance is { isCampaign: true } or { bossCampaign: true });
        var difficulty = GameManager.Instance is { bossCampaign: true } ? GameManager.difficultLevelBoss - 1 : GameManager.difficultLevelCampaign;
        if (ItemManager.isSpecialMode)
            Write(Mission, red);
        else
            Write(DifficultyTile.NameOf(difficulty), colors[difficulty]);
    }

    static string Mission =>
        ItemManager.isSpecialDrone ? $"D{ItemManager.levelDroneSpecial}" : $"{(ItemManager.isSpecialSkin ? "SS" : "S")}{ItemManager.levelSpecial}";

    void Write(string mode, Color? color)
    {
        var txtMode = Get<Label>();
        txtMode.Text = Text("title_mode", mode);
        txtMode.Tint = color ?? txtMode.Tint;
    }
}
