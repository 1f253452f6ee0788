/*
 * Offers a button for each community that has an address. Address looks one up by its number,
 * IsThere tells callers beforehand whether there would be any button, and Build makes the column
 * from the same test.
 */
namespace Torvane;

/// <summary>The ways to the game's communities, as far as they have an address.</summary>
public sealed class PopupSocialNetwork : SingletonPopup<PopupSocialNetwork>
{
    /// <summary>By their numbers, from 1.</summary>
    static readonly (string Name, string Icon)[] all =
    [
        ("Facebook Fanpage", "friends"), ("Facebook Group", "friends"), ("Twitter", "chat"),
        ("Instagram", "eye"), ("Telegram", "mail"), ("Discord", "chat"), ("Youtube Channel", "video"),
    ];

    public static bool IsThere => Enumerable.Range(1, all.Length).Any(static number => Address(number) != "");

    /// <summary>
    /// Numbers start at 1 and the array at 0. A missing array, one that is too short and a null
    /// entry all give "", so callers test for that alone.
    /// </summary>
    public static string Address(int number) => ServiceSettings.Instance.communities?.ElementAtOrDefault(number - 1) ?? "";

    public static (string Name, string Icon) Of(int number) => all[number - 1];

    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var ways = new Column(14);
        // The pattern variable address is new in each round, so every button opens its own address
        // and not the last one.
        for (var number = 1; number <= all.Length; number++)
            if (Address(number) is { Length: > 0 } address)
                ways.Add(new SideButton(Of(number).Name, () => Links.Open(address), 480, 88, Of(number).Icon));
        // Must come before the frame is made, whose height is taken from the column.
        ways.Rebuild();
        return new PopupFrame(Text("btn_community"), 580, ways.Rect.Height + 150, OnCloseClick) { ways.At(0, -16) };
    }
}
