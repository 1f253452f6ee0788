namespace Torvane;

/// <summary>Battles with something on trial, and the trick-or-treat of a season.</summary>
public partial class UIGameplay
{
    public bool isTryNow;        // a ship on trial
    public int levelEvolveTry;   // how far it was evolved by the button, up to 3
    public Label txtTryEvolve;
    public SceneObject trickOrTreat;
    public Label txtTotalCandy;
    public int totalCandy;

    /// <summary>Shows the buttons for what the ship on trial can do.</summary>
    [StandIn]
    public void RefreshTrySkill() { }

    /// <summary>Adds what was picked up, or pays.</summary>
    public void UpdateTotalEventCoin(int coins)
    {
        totalCandy += coins;
        if (txtTotalCandy != null)
            txtTotalCandy.Text = "x" + totalCandy;
    }

    [StandIn]
    void StartTryOut()
    {
        if (txtTryEvolve != null)
            txtTryEvolve.Text = Text("txt_try_evolve");
    }
}
