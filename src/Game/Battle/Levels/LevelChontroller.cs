namespace Torvane;

/// <summary>Names the level at the head of the screen, or the wave where a battle is a long row of waves. The first battle has no name.</summary>
public sealed class LevelChontroller : Component
{
    const float Refresh = 1;

    public Label mesh;

    static string Place => BattleMode.Current.Place;

    protected override void OnBegin()
    {
        if (GameContext.Instance.isTutorial || Place == null && GameManager.levelScene == 0)
        {
            Host.SetActive(false);
            return;
        }
        UpdateText();
        Every(Refresh, Refresh, UpdateText);
    }

    public void UpdateText() => mesh.Text = Place ?? Text("txt_level_x", GameManager.levelScene);
}
