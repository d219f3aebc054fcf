namespace app;

/// <summary>What the hero can be doing. Skill is the skill of his first hand, Skill2 that of the second.</summary>
public enum PlayerStateId
{
    Wait, Damage, Die, DieEnd, Run, Fall, GateJump, RunBow, Attack_Bare, Attack_SwordA, Attack_SwordB, Attack_SwordC, Attack_Axe, Attack_AxeB,
    Attack_AxeC, Attack_Bow, Attack_Bow_Just, Attack_Dagger, Attack_FireRod, Attack_IceRod, Attack_ThunderRod, Attack_DarkRod, Attack_LightRod,
    Attack_Bomb, Attack_Flail, Attack_FistA, Attack_FistB, Attack_FistC, Attack_FistD, Attack_FistE, Attack_FistF, Skill_Bare, Skill_Sword, Skill_Axe,
    Skill_Bow, Skill_Bow_Just, Skill_Fist, Skill_FireRod, Skill_IceRod, Skill_ThunderRod, Skill_DarkRod, Skill_LightRod, Skill_Bomb,
    Skill_Bomb_Launch, Skill_Flail, Skill2_Bare, Skill2_Sword, Skill2_Axe, Skill2_Bow, Skill2_Bow_Just, Skill2_Fist, Skill2_FistCounter,
    Skill2_FireRod, Skill2_IceRod, Skill2_ThunderRod, Skill2_DarkRod, Skill2_LightRod, Skill2_Bomb, Skill2_Flail, Dodge,
}
