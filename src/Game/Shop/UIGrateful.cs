namespace Torvane;

/// <summary>Presents for players who have spent much.</summary>
[StandIn]
public partial class UIGrateful : SingletonPopup<UIGrateful>
{
    public static void Show() { }
}
