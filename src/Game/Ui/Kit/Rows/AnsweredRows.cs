namespace Torvane;

/// <summary>The rows of a page that a service sends: a sign turns until they come, and where no answer comes the page says so.</summary>
public sealed class AnsweredRows : Sheet
{
    const float Top = 176;

    public Column rows;
    public WaitSign wait;
    public EmptyState nobody;

    AnsweredRows() { }

    /// <param name="withOwn">The player's own row stays in view below the others.</param>
    public AnsweredRows(bool withOwn = false) : base("Rows")
    {
        this.Fill();
        rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        Add(new ScrollView(720, 1280 - Top - FootBar.Room - (withOwn ? PersonRow.High + 16 : 0), layout: rows).Pin(0.5f, 1).At(0, -Top));
        Add(new WaitSign().Out(out wait));
        Add(new EmptyState("world", Text("msg_check_internet")).Hidden().Out(out nobody));
    }

    /// <param name="isAnswered">Also by a service that has nothing to tell.</param>
    public void Show(bool isAnswered, IEnumerable<Element> sent, Element own = null)
    {
        wait.Host.SetActive(false);
        nobody.Host.SetActive(!isAnswered);
        foreach (var row in sent)
            rows.Add(row);
        if (own != null)
            Add(own.Pin(0.5f, 0).At(0, FootBar.Room + 8));
    }
}
