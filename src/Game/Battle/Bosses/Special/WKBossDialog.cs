/*
 * Opens a dialog, putting strContent into the label first; an empty text or a missing label leaves
 * the wording as it was.
 */
namespace Torvane;

/// <summary>Something that a boss says.</summary>
public sealed class WKBossDialog : Component
{
    public string strContent = "";
    public Label txtContent;
    public SceneObject objUI;
    public bool hideAvatar;

    public void Show()
    {
        if (txtContent != null && !string.IsNullOrEmpty(strContent))
            txtContent.Text = strContent;
        objUI.SetActive(true);
        if (hideAvatar)
            objUI.InChildren<WKAnimEventDialog>(inactive: true)?.ShowAvatar(false);
    }
}
