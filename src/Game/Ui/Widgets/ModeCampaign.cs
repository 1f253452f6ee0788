namespace Torvane;

/// <summary>Names the difficulty of a campaign level, or the special mission that is flown.</summary>
public class ModeCampaign : Component
{
    static readonly Color red = new(1, 0, 0), yellow = new(1, 0.92156863f, 0.015686275f);

    protected override void OnBegin()
    {
        Host.SetActive(GameManager.levelScene != 0);
        if (ItemManager.isSpecialMode)
            Write(Text("title_mode", Mission), red);
        else if (GameManager.difficultLevelCampaign == 0)
            Write(Text("title_mode", Text("btn_medium")), null);
        else if (GameManager.difficultLevelCampaign == 1)
            Write(Text("title_mode", Text("btn_hard")), yellow);
        else if (GameManager.difficultLevelCampaign == 2)
            Write(Text("title_mode", Text("title_crazy_mode")), red);
    }

    static string Mission => ItemManager.isSpecialDrone ? $"D{ItemManager.levelDroneSpecial}" : $"{(ItemManager.isSpecialSkin ? "SS" : "S")}{ItemManager.levelSpecial}";

    void Write(string text, Color? color)
    {
        var txtMode = Get<Label>();
        txtMode.Text = text;
        txtMode.Tint = color ?? txtMode.Tint;
    }
}
