/*
 * Ties places to gifts for any ranking and shows the whole table in a popup. Rows must run from
 * the best place down, because the first row that reaches a place decides its gifts.
 */
namespace Torvane;

/// <summary>What the places of a ranking are worth. A place that is named holds for all up to it, and none beyond the last.</summary>
sealed record PlaceAwards(params (int Place, string Gifts)[] Rows)
{
    /// <summary>
    /// Without a matching row Find gives the default tuple, whose Gifts is null, and the result is
    /// an empty array. With rows for 1, 2, 3 and 10, place 5 gets the gifts of row 10 and place 11
    /// gets nothing.
    /// </summary>
    public PackItem[] Of(int place) => Array.Find(Rows, row => place <= row.Place).Gifts is { } gifts ? PackTable.Read(gifts) : [];
}

/// <summary>All of them at once.</summary>
public sealed class UIPvpTourInfo : SingletonPopup<UIPvpTourInfo>
{
    static string title;
    static PlaceAwards awards;

    /// <summary>
    /// Build reads both static fields, so they are set before the popup opens.
    /// </summary>
    internal static void Show(string title, PlaceAwards awards)
    {
        (UIPvpTourInfo.title, UIPvpTourInfo.awards) = (title, awards);
        Instance.Open();
    }

    protected override Element Build()
    {
        const float RowHeight = 112, Gap = 12;
        var (rows, first) = (new Column(Gap), 1);
        foreach (var (place, _) in awards.Rows)
        {
            rows.Add(new Tile(560, RowHeight)
            {
                (PersonRow.Cup(place, "medal", 62) ?? new Icon("medal", 62, Ink.Dim)).Pin(0, 0.5f).At(20, 0),
                new Label(first == place ? $"{place}" : $"{first} - {place}", 36, width: 150, height: 48, align: Align.Left) { Outline = 3 }.Pin(0, 0.5f)
                    .At(94, 0),
                PackCard.Cells(awards.Of(place), 280).Pin(1, 0.5f).At(-20, 0),
            });
            // The next row starts right after this one: rows 3 and 10 are labelled "3" and "4 -
            // 10".
            first = place + 1;
        }
        return new PopupFrame(title, 620, 204 + awards.Rows.Length * (RowHeight + Gap), Hide)
        {
            rows.At(0, 16),
            new Label(Text("txt_prizes_by_mail"), 22, Ink.Ice, 560, 60, wrap: true).Pin(0.5f, 0).At(0, 34),
        };
    }
}
