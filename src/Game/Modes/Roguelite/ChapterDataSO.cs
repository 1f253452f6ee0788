using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>A chapter of the roguelite mode: its waves, what its map gives, and how far the player has come in it.</summary>
public class ChapterDataSO
{
    public int id, highestWave, bestTime;
    public LevelPathSO waveData;
    public Rewards[] rewards = [];
    public bool isPaid, isComplete;

    /// <summary>It can be played: the one before it is complete.</summary>
    public bool IsReach;

    /// <summary>Given when a wave is reached. Half of them want the pass.</summary>
    public class Rewards
    {
        public REWARD_STATES State;
        public int ConditionValue;
        public PackItem[] Data = [];
        public bool NeedToPay;
    }

    public string planetName => Text($"run_chapter_{id + 1}");

    public int GiftsWaiting => rewards.Count(static reward => reward.State == REWARD_STATES.CAN_CLAIM);

    public bool IsHaveCanClaimReward => GiftsWaiting > 0;

    public void LoadData(bool isPaid, int highestWave, int bestTime)
    {
        (this.highestWave, this.bestTime) = (highestWave, bestTime);
        SetIsPaid(isPaid);
    }

    public void SetIsPaid(bool isPaid)
    {
        this.isPaid = isPaid;
        foreach (var reward in rewards)
            if (reward.NeedToPay && (!isPaid || reward.State == REWARD_STATES.DISABLE))
                reward.State = isPaid ? REWARD_STATES.CAN_NOT_CLAIM : REWARD_STATES.DISABLE;
        SetHighestWave(highestWave, force: true);
    }

    /// <summary>Takes a better wave, or any if forced, and opens what it has earned. Answers the record that stands.</summary>
    public int SetHighestWave(int wave, bool force)
    {
        if (wave > highestWave || force)
        {
            highestWave = Math.Min(wave, WAVE_MAX);
            foreach (var reward in rewards)
                if (reward.ConditionValue <= highestWave && reward.State == REWARD_STATES.CAN_NOT_CLAIM)
                    reward.State = REWARD_STATES.CAN_CLAIM;
        }
        isComplete = highestWave >= WAVE_MAX;
        for (var i = 0; i < rewards.Length; i++)
            RaduvizoZManager.Instance.SetRewardState(i, rewards[i].State, id);
        return highestWave;
    }

    public void SetRewardState(int index, REWARD_STATES state) => rewards[index].State = state;
}
