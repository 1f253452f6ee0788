namespace Torvane;

/// <summary>How a kind of battle is lost and won, and where it leads to.</summary>
abstract partial class BattleMode
{
    /// <summary>The ship was hit as to be lost, and nobody knows yet what may save it.</summary>
    public virtual void TakeHit(Player ship) { }

    /// <summary>It is flown until nothing is left to fly with: the ship has several lives, and the last one ends a run rather than a level.</summary>
    public virtual bool IsEndless => false;

    /// <summary>The lives that are left.</summary>
    public virtual int LivesOf(GameManager battle) => 0;

    public virtual void LoseLife(GameManager battle) { }

    /// <summary>A life takes half of the weapon's power along.</summary>
    public virtual bool LivesCostPower => true;

    /// <summary>The run can be taken up again another time.</summary>
    public virtual bool KeepsRun => false;

    /// <summary>What saves the ship from a lethal hit, by the name that the log shall know. As a rule the first bubble, where the battle has one.</summary>
    public virtual string Absorb(Player ship, bool isForced, string killSource) => OpeningBubble.Absorb(ship, isForced, killSource);

    /// <summary>Nothing has saved the ship.</summary>
    public virtual void LoseShip(GameManager battle) => GameManager.state = GameManager.State.GameOver;

    /// <summary>What the pause asks before it lets the player out; null lets him go, where he loses nothing.</summary>
    public virtual string LeaveQuestion => KeepsRun ? null : Text(CountsWhenLeft ? "msg_end_battle" : "msg_leave_battle");

    /// <summary>Whoever leaves gets what he has reached.</summary>
    public virtual bool CountsWhenLeft => false;

    /// <summary>Away from the pause, once what the battle had lent is given back.</summary>
    public virtual Action WayOut => static () => WaitScene.LoadScene("Home");

    /// <summary>How often the ship may come back.</summary>
    public virtual int Revives => GameManager.RevivesByLevel;

    /// <summary>
    /// The ship that offers to take over for a lost one, from 0, by the revives that the battle has seen; -1 where only the lost one can come back.
    /// </summary>
    public virtual int BackUpShip(int revives) => -1;

    /// <summary>It is the next of a squad, and offers itself before the lost one is brought back.</summary>
    public virtual bool HasSquad => false;

    /// <summary>What it takes to fly on in it.</summary>
    public virtual int ReviveGold => Torvane.ReviveGold.CampainReviveGold(GameManager.levelScene, GameManager.difficultLevelCampaign);

    /// <summary>So many of them may be paid with crystals.</summary>
    public virtual int CrystalRevives => int.MaxValue;

    /// <summary>A revive is offered, and the battle waits.</summary>
    public virtual void Halt() { }

    /// <summary>The ship is back.</summary>
    public virtual void Resume() { }

    /// <summary>The mode ends a battle in its own way, and shows no usual result.</summary>
    public virtual bool EndsItself(bool isWon) => false;

    /// <summary>Puts results of its own into the battle's screen.</summary>
    public virtual void AddResults(UIGameplay screen) { }

    /// <summary>Gives what a victory gives, if anything. False where no result is to be shown.</summary>
    public virtual bool SettleWin(GameManager battle) => true;

    /// <summary>What the player sees above the result of a victory.</summary>
    public virtual void ShowPrizes() { }

    /// <summary>False where no result is to be shown.</summary>
    public virtual bool SettleLoss(GameManager battle) => true;

    /// <summary>On from a victory.</summary>
    public virtual void GoOn(UIGameplay screen) => screen.GoToNextLevel();

    /// <summary>Once more after a defeat.</summary>
    public virtual void PlayAgain(UIGameplay screen) => screen.PrepareLevelAgain();

    /// <summary>The energy that this takes at once, where the battle is not prepared anew.</summary>
    public virtual int AgainEnergy => 0;

    /// <summary>Away from a result.</summary>
    public virtual void GoHome(UIGameplay screen)
    {
        WayBack.GoHome();
        screen.CheckDontWatchVideo();
    }

    // What else depends on it.

    /// <summary>It counts for the player's way through the campaign.</summary>
    public virtual bool IsLevel => false;

    /// <summary>Who closes the game while his ship still leaves has won all the same. What is flown until the ship is lost keeps its own account.</summary>
    public virtual bool KeepsWin => !IsEndless;

    /// <summary>Beginners may get an offer before the result of a victory.</summary>
    public virtual bool OffersBeforeWin => false;

    /// <summary>Something may be offered between its end and the result.</summary>
    public virtual bool HasOffers => true;

    /// <summary>A result in the place of the usual one. False where there is none.</summary>
    public virtual bool ShowOwnResult(UIGameplay screen, bool isWon) => false;

    /// <summary>After a victory the player may be asked what he thinks of the game.</summary>
    public virtual bool MayAskForRating => true;

    /// <summary>Who has missed the subscription to its event is reminded of it.</summary>
    public virtual bool OffersSubscription => false;

    /// <summary>From the hangar the player goes on where he wanted to.</summary>
    public virtual void LeaveForHangar() { }

    /// <summary>How much experience a ship earns, as a factor.</summary>
    public virtual int ExpFactor => 1;
}
