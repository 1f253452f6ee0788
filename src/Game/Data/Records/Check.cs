namespace Torvane;

/// <summary>A marker with a user id, written under that id.</summary>
public class Check
{
    public string id;

    public Check() { }

    public Check(string id) => this.id = id;
}
