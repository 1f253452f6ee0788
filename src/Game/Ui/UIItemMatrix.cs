namespace Torvane;

/// <summary>A cell of the matrix board, which fills it.</summary>
public class UIItemMatrix : Component
{
    public RectTransform rectTran;
    public Image frame, imgIcon;
    public SceneObject select, owned, piece;
    public Label txtValue;
}
