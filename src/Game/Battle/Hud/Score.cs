namespace Torvane;

/// <summary>The points of a battle, in the modes that count them.</summary>
public class Score : Singleton<Score>
{
    public int score;

    /// <summary>The points, and the word before them.</summary>
    public Label mesh, txtScore;

    protected override void OnBegin()
    {
        score = 0;
        txtScore.Text = Text(static () => Text("title_score") + ":");
        mesh.Text = "0";
        Host.SetActive(BattleMode.Current.KeepsScore);
    }

    /// <summary>A kill counts where the battle keeps the score.</summary>
    public static void Count(int points)
    {
        if (BattleMode.Current.KeepsScore && UIGameplay.instance is { scoreController: { } score })
            score.AddPoint(points);
    }

    public void AddPoint(int point) => mesh.Text = Grouped(score += point);
}
