namespace Torvane;

/// <summary>The message of the day.</summary>
public class Message
{
    public string Content = "", Url = "";
    public int type;
}
