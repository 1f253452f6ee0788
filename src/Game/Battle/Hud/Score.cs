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
        Host.SetActive(GameManager.Instance is { Mode: not (EndlessMode or TournamentMode) } battle && battle.endless); // those tell what they are flown for
    }

    public void AddPoint(int point) => mesh.Text = Grouped(score += point);
}
