namespace Torvane;

/// <summary>The friends who stand at the same level of the campaign, five of them at most. A press on a face opens a profile.</summary>
public partial class GroupFriendsView : SingletonPopup<GroupFriendsView>
{
    const int Most = 5;
    const float Size = 104;

    PopupFrame frame;
    Row strip;

    public static void Show(List<User> users)
    {
        var ui = Instance;
        ui.frame.title.Text = Text("txt_level_x", users[0].c);
        foreach (var user in users.Take(Most))
            ui.strip.Add(new Sheet(user.k)
            {
                new Face(user.offlineAvatar, Size, user.idCountry, clicked: () => ItemManager.ShowUserProfile(user.k)).At(0, 18),
                new Label(user.n, 19, width: Size + 14, height: 28) { Outline = 2, Rich = false }.At(0, -54),
            }.Sized(Size, Size + 40));
        ui.Open();
    }

    protected override Element Build() => new PopupFrame("", 668, 230, Hide) { new Row(18).At(0, -16).Out(out strip) }.Out(out frame);
}
