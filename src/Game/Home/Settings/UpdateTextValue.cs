namespace Torvane;

/// <summary>A label that tells how the ship is steered, or where it stands. Below the finger it only stands while it is steered by pressing.</summary>
public sealed class UpdateTextValue : Component
{
    public Label mesh;

    /// <summary>On, it tells the first.</summary>
    public bool isDrag;

    public void UpdateText() => mesh.Text = Text(isDrag
        ? ItemManager.isDrag ? "setting_touch" : "setting_drag"
        : ItemManager.isDrag && ItemManager.isBottom ? "setting_bottom" : "setting_center");

    protected override void OnBegin() => UpdateText();
}
