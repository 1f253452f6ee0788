namespace Torvane;

/// <summary>Names the level at the head of the screen, or the wave where a battle is a long row of waves. The first battle has no name.</summary>
public sealed class LevelChontroller : Component
{
    const float Refresh = 1;

    public Label mesh;

    static bool CountsWaves => ItemManager.isSpecialMode || GameManager.Instance is { endless: true };

    static string Place => GameManager.hasInstance ? GameManager.Instance.Mode.Place : null;

    protected override void OnBegin()
    {
        if (GameContext.Instance.isTutorial || Place == null && GameManager.levelScene == 0)
        {
            Host.SetActive(false);
            return;
        }
        if (ItemManager.isSpecialMode)
            mesh.Tint = new(1, 0, 0);
        UpdateText();
        Every(Refresh, Refresh, UpdateText);
    }

    public void UpdateText()
    {
        if (Place is { } place)
            mesh.Text = place;
        else if (CountsWaves)
            UpdateLevelText((LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0).ToString("00"));
        else
            UpdateLevelText(GameManager.levelScene.ToString());
    }

    public void UpdateLevelText(string value)
    {
        mesh.Text = !CountsWaves ? Text("txt_level_x", value)
            : GameManager.hasInstance && GameManager.Instance.survival ? $"W <color=#FFED00FF>{value}</color>"
            : Text("txt_wave_x", value);
    }
}
