namespace Torvane;

/// <summary>An entry of the event leaderboard: a score (level times 100,000,000, plus the points), b name, c user id, d level, e points.</summary>
public class EventGame
{
    public int a;
    public string b, c;
    public int d, e, vip;
    public string country;
    public int avaOff;

    public EventGame() { }

    public EventGame(int a, string b, string c, int d, int e, int vip, string country, int avaOff) =>
        (this.a, this.b, this.c, this.d, this.e, this.vip, this.country, this.avaOff) = (a, b, c, d, e, vip, country, avaOff);
}
