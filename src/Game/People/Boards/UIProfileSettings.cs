namespace Torvane;

/// <summary>What others see of the player's duels.</summary>
public sealed class UIProfileSettings : SingletonPopup<UIProfileSettings>
{
    const float Width = 560;

    /// <summary>The text of each, and where it is kept: 1 hides it.</summary>
    static readonly (string Text, string Key)[] hidden =
    [
        ("setting_hide_rank", "hrank"), ("setting_hide_title", "htitle"), ("setting_hide_points", "hpvp"), ("setting_hide_wins", "hwr"),
    ];

    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var rows = new Column(20);
        foreach (var (text, key) in hidden)
            rows.Add(new CheckBox(Text(text), WKEncryptedData.GetInt(key) == 1, isOn =>
            {
                WKEncryptedData.SetInt(key, isOn ? 1 : 0);
                UIFriendLeaderboard.Refresh();
            }, Width - 90));
        return new PopupFrame(Text("title_profile"), Width, 430, OnCloseClick) { rows.At(0, -20) };
    }
}
