namespace DrawPunchEnter;

// Special blows: an animated copy takes his place for a moment, and his own body waits unseen.
public partial class PlayerItemView
{
    const float SkillShare = 1.25f;

    /// <summary>Metres before him.</summary>
    const float WaveAhead = 1.7f;

    protected SkillProxy skillProxy;
    PlayerAnimProxy animProxy;
    Transform animTR;

    /// <summary>A special blow is under way, and so is the moment in which he gets over it.</summary>
    static bool isInSkill => !PlayerMgr.Instance.CanMove;

    public void UseSkill(DrawType shape)
    {
        if (shape == DrawType.Circle) SkillCirecle();
        else if (shape == DrawType.Triangle) SkillTriangle();
        else if (shape == DrawType.TriangleDown) SkillTriangleDown();
    }

    /// <summary>(The name is fixed.)</summary>
    public void SkillCirecle() => Play("Skill3", () =>
    {
        skillProxy.ShowSkill(0);
        ParticleMgr.Instance.CreateParticle(ParticleType.Fx_skill_3, BodyTR.position);
    });

    public void SkillTriangle() => Play("Skill1", () =>
    {
        skillProxy.ShowSkill(0);
        ParticleMgr.Instance.CreateParticle(ParticleType.Fx_skill_1, BodyTR.position);
    });

    public void SkillTriangleDown() => Play("Skill2", () =>
    {
        Transform root = animProxy.rootRT;
        GameObject wave = ParticleMgr.Instance.CreateParticle(ParticleType.Fx_skill_2, root.position + root.forward * WaveAhead);
        wave.transform.rotation = root.rotation;
        skillProxy.ShowSkill(2);
    });

    /// <summary>He has won: uppercuts and whirls for the hall, facing the player, until the next fight.</summary>
    public void Cheer()
    {
        if (!isAlive) return;
        controller.Halt(Vector3.back);
        ParticleMgr.Instance.CreateParticle(ParticleType.Effect_Win, BodyTR.position);
        Dance("Skill1");
    }

    void Dance(string animName)
    {
        SetSkill();
        animProxy.SetData(BoxSize, SR.sharedMaterial, animName, null, () => Dance(animName == "Skill1" ? "Skill3" : "Skill1"));
    }

    void Play(string animName, Action hit)
    {
        // Otherwise whoever draws figures without end would never have to get over one.
        if (!isAlive || isInSkill) return;
        SetSkill();
        animProxy.SetData(BoxSize, SR.sharedMaterial, animName, hit, ClearSkill);
    }

    public void SetSkill()
    {
        // The dash that the same stroke began would end the blow at once.
        if (CoMove is not null) controller.PunchDown(PunchType.Right);
        StopDash();
        flight.Halt();
        State = RoleState.DrawMove;
        SetSkinLayer("Ignore Raycast");
    }

    public void ClearSkill()
    {
        SetSkinLayer("Default");
        animProxy.ClearData();
        skillProxy.HideBoxEffect();
        skillProxy.HideSkill();
        controller.Move(0, Vector3.zero, defaultSpeed);
        if (isAlive) State = RoleState.Move;
        CoMove = null;
    }

    void SetSkinLayer(string name)
    {
        int layer = Layers.Number(name);
        foreach (GameObject skin in skillProxy.skinList) skin.layer = layer;
        if (colliderProxy == null) return;
        foreach (Transform part in colliderProxy.GetComponentsInChildren<Transform>(true)) part.gameObject.layer = layer;
    }

    /// <summary>Somebody stands in the way of a special blow.</summary>
    void OnTriggerStaty(GameObject hit)
    {
        var body = hit.GetComponent<Body>();
        if (body == null || hit.layer == Layers.Number(PLAYER_LAYER)) return;
        body.AddForce((body.position - animProxy.transform.position).normalized * (defaultForce * SkillShare), ForceMode.Impulse);
        Send.SendMsg(SendType.PlayerATK, hit, (int)MathF.Round(Damage * SkillShare));
    }
}
