namespace Torvane;

/// <summary>The tutorial's first match, whose opponent is not there, and the mines of the circle's minigame.</summary>
public partial class UIGameplay
{
    const int HintGoneFrom = 8, NearlyOut = 3;
    const float ShakeTime = 1;

    public SceneObject tutPVP;
    public Label txtWavePlayer, txtWaveOpponent;
    public Image imgPlayerShip, imgOpponentShip;
    public SceneObject leadPlayer, leadOpponent;
    public Picture sprShipOpponent; // the one that he changes to
    public int opponentWave;

    /// <summary>Mines left, and a mark for each.</summary>
    public int numBulletCircle;
    public SceneObject circleBullet;
    public SceneObject[] circleBullets = [];
    public Label txtCircleTut;

    void StartTutorial()
    {
        if (!GameContext.Instance.isTutorial)
            return;
        Show(btnPause, false);
        if (!GAMESTATE.tutPVPFirst)
            return;
        Show(tutPVP, true);
        Run(PlayOpponent());
    }

    /// <summary>Who is ahead carries the mark; a tie leaves it where it is.</summary>
    public void CheckWaveTutPVP()
    {
        if (!LevelManager.instanceExists || opponentWave == LevelManager.Instance.coutWave)
            return;
        var (ahead, behind) = opponentWave < LevelManager.Instance.coutWave ? (leadPlayer, leadOpponent) : (leadOpponent, leadPlayer);
        if (ahead == null || ahead.ActiveSelf)
            return;
        ahead.SetActive(true);
        Show(behind, false);
        Shake(ahead.Transform);
    }

    IEnumerator<Wait> PlayOpponent()
    {
        foreach (var (seconds, wave) in new[] { (15, 2), (10, 3), (10, 0), (15, 4), (35, 5) })
        {
            yield return seconds;
            if (wave == 0)
            {
                ChangeShip();
                continue;
            }
            opponentWave = wave;
            if (txtWaveOpponent != null)
            {
                txtWaveOpponent.Text = Text("txt_wave_x", wave);
                Shake(txtWaveOpponent.Transform);
            }
            CheckWaveTutPVP();
        }

        void ChangeShip()
        {
            if (imgOpponentShip == null)
                return;
            imgOpponentShip.Picture = sprShipOpponent;
            Shake(imgOpponentShip.Transform);
        }
    }

    static void Shake(Transform thing) => thing.ShakeScale(ShakeTime, 1, 10, 90);

    /// <summary>Shows the ring with a mark for each mine, or hides it.</summary>
    public void ActiveBulletCircle(bool active)
    {
        Show(circleBullet, active);
        for (var i = 0; i < circleBullets.Length; i++)
            circleBullets[i].SetActive(i < numBulletCircle);
    }

    /// <summary>Shows that one mine fewer is left.</summary>
    public void UpdateBulletCircle()
    {
        numBulletCircle--;
        if (numBulletCircle >= 0 && numBulletCircle < circleBullets.Length)
            Show(circleBullets[numBulletCircle], false);
        if (txtCircleTut == null || numBulletCircle > HintGoneFrom)
            return;
        Show(txtCircleTut, numBulletCircle <= NearlyOut);
        txtCircleTut.Text = Text(numBulletCircle == 0 ? "popup_defeat" : "txt_few_mines");
        txtCircleTut.Tint = Ink.Danger;
    }
}
