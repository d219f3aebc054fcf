/// <summary>
/// Checks what a Fighter does with his life, his bad and passing statuses, and shoves. Each test
/// gets a new scene and fighter, sets his life or parameters first, acts on him, and then steps the
/// scene to the frame in which the result is due. Life must be initialized before it is set, since
/// initializeHP gives the maximum from which shares are reckoned.
/// </summary>
public class CharacterTests
{
    readonly PlayScene scene = new();
    readonly Fighter fighter;

    public CharacterTests() => fighter = scene.add(new Fighter());

    /// <summary>
    /// A fire of 300 frames burns 11 times: a life of 120 loses 2 each time, 22 in all, and one of
    /// 40 loses 1, 11 in all. The boss burns for 180 frames, 7 times 2.
    /// </summary>
    [Theory]
    [InlineData(120, false, 300, 22)] // at once, then every 30 frames up to the 300th
    [InlineData(40, false, 300, 11)]
    [InlineData(600, true, 180, 14)]
    public void Fire_burns_a_share_of_the_life_every_thirty_frames(int life, bool isBoss, int frames, int lost)
    {
        fighter.Parameter = new() { IsBoss = isBoss };
        fighter.initializeHP(life);
        // The amounts add up: 95 is not enough to set him on fire, 95 + 10 is.
        fighter.addBadStatus(BadStatus.Fire, 95);
        Assert.False(fighter.isBadStatus(BadStatus.Fire));
        fighter.addBadStatus(BadStatus.Fire, 10);
        // A second status, well over the mark, must not shorten the fire that already burns.
        fighter.addBadStatus(BadStatus.Ice, 200);
        scene.steps(frames - 1);
        Assert.True(fighter.isBadStatus(BadStatus.Fire));
        scene.steps(20);
        Assert.False(fighter.isBadStatus(BadStatus.Fire));
        Assert.Equal(life - lost, fighter.hp);
    }

    [Theory]
    [InlineData(CharacterFlags.NoDie, 3, 1)]
    [InlineData(CharacterFlags.None, 3, 0)]
    public void Fire_kills_only_those_who_may_die(CharacterFlags flags, int life, int left)
    {
        fighter.Parameter = new() { Flags = flags };
        fighter.initializeHP(150);
        fighter.setHP(life);
        fighter.addBadStatus(BadStatus.Fire, 100);
        // Long enough for two burns, at once and at frame 30, which together use up the 3 points.
        scene.steps(40);
        Assert.Equal(left, fighter.hp);
        Assert.Equal(left == 0 ? ["defeated"] : [], fighter.told);
        fighter.fillHP(); // gets up again in another form
        // Only the fire of one who was defeated is gone after he is filled up again.
        Assert.Equal(left > 0, fighter.isBadStatus(BadStatus.Fire));
    }

    [Theory]
    [InlineData(90, 50, 100, 80)]
    [InlineData(100, 50, 100, 50)]
    [InlineData(10, 50, 60, 0)]
    [InlineData(10, 30, 40, 0)]
    [InlineData(10, 0.5f, 11, 0)]
    public void Healing_gives_back_what_was_too_much(int before, float percent, int after, float back)
    {
        // With a maximum of 100, one percent is one point: 10 and 30 make 40. Half a percent still
        // heals a whole point, from 10 to 11.
        fighter.initializeHP(100);
        fighter.setHP(before);
        Assert.Equal(back, fighter.addHPRate(percent), 3);
        Assert.Equal(after, fighter.hp);
    }

    [Fact]
    public void A_shove_takes_six_frames_and_a_held_character_stays()
    {
        fighter.pushBack(1, 0);
        scene.steps(3);
        Assert.Equal(16, fighter.position.X, 3);
        scene.steps(3);
        Assert.Equal((32f, false), (fighter.position.X, fighter.isKnockBack));

        fighter.createStateList<Puppet.State>();
        fighter.createState(Puppet.State.A).addAction(new TempStatusAction(CharacterStatus.Detention));
        fighter.setState(Puppet.State.A);
        fighter.pushBack(1, 0);
        scene.steps(6);
        Assert.Equal(32, fighter.position.X);
    }

    [Fact]
    public void The_status_that_a_hit_sets_is_the_old_status_of_the_next_frame()
    {
        var hit = new HitInfo();
        fighter.receiveHit(hit, fighter, 0);
        hit.addResult(HitResult.Once); // the attacker goes on to use it for its next victim
        // The fighter keeps results of his own, so a later change to the hit does not reach him.
        Assert.False(fighter.damageInfo.hasResult(HitResult.Once));
        Assert.True(fighter.isTempStatus(CharacterStatus.DamageHit));
        scene.steps();
        Assert.Equal((false, true), (fighter.isTempStatus(CharacterStatus.DamageHit), fighter.isTempStatusOld(CharacterStatus.DamageHit)));
        scene.steps();
        Assert.False(fighter.isTempStatusOld(CharacterStatus.DamageHit));
    }
}
